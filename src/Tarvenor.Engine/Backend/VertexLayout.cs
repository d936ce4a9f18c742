namespace Tarvenor.Engine;

enum VertexKind
{
    Float1,
    Float2,
    Float3,
    Float4,
    /// Four bytes, read as 0 to 1.
    Color,
    /// Four bytes, read as 0 to 255.
    Bytes4,
    /// Sixteen floats, which take four attribute locations.
    Matrix,
}

/// A vertex attribute: its location in shaders and its storage format.
readonly record struct VertexPart(VertexPlace Place, VertexKind Kind);

/// The attributes of a vertex or an instance, stored without padding.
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
