namespace Tarvenor.Engine;

enum VertexKind
{
    Float1,
    Float2,
    Float3,
    Float4,
    /// <summary>Four bytes, read as 0 to 1.</summary>
    Color,
    /// <summary>Four bytes, read as 0 to 255.</summary>
    Bytes4,
    /// <summary>Sixteen floats, which take four attribute locations.</summary>
    Matrix,
}

/// <summary>A vertex attribute: its location in shaders and its storage format.</summary>
readonly record struct VertexPart(VertexPlace Place, VertexKind Kind);

/// <summary>The attributes of a vertex or an instance, stored without padding.</summary>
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
