namespace Tarvenor.Engine;

enum VertexKind
{
    Float1,
    Float2,
    Float3,
    Float4,
    /// Four bytes, read as 0..1.
    Color,
    /// Four bytes, read as 0..255.
    Bytes4,
    /// Sixteen floats; takes four places.
    Matrix,
}

/// One value of a vertex: the place by which shaders know it, and how it is stored.
readonly record struct VertexPart(VertexPlace Place, VertexKind Kind);

/// What a vertex or an instance holds, part behind part without gaps.
sealed class VertexLayout(params VertexPart[] parts)
{
    public IReadOnlyList<VertexPart> Parts { get; } = parts;
    public int Bytes { get; } = parts.Sum(p => Size(p.Kind));

    public static int Size(VertexKind kind) => kind switch
    {
        VertexKind.Float2 => 8,
        VertexKind.Float3 => 12,
        VertexKind.Float4 => 16,
        VertexKind.Matrix => 64,
        _ => 4,
    };
}
