namespace Tarvenor.WorldMap.Geometry;

/// <summary>A point on a line over the map, and the grid line that is crossed there.</summary>
public readonly record struct VertexInfo(Vector2 m_pos, EdgeType m_edgeType)
{
    public VertexInfo(float x, float y, EdgeType edgeType) : this(new(x, y), edgeType) { }

    public static VertexInfo operator *(VertexInfo vertex, float factor) => vertex with { m_pos = vertex.m_pos * factor };
}
