using Tarvenor.Core;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Placements;

/// <summary>Covers the tiles of a building with cells whose sides hang down to the neighbouring tiles, so that uneven ground shows its steps.</summary>
public sealed class WmFootprintMesh(WmView worldMap)
{
    static readonly Color32 s_top = new(255, 0, 0, 0), s_side = new(0, 0, 0, 0);

    readonly List<Vector3> m_vertices = [];
    readonly List<Color32> m_colors = [];
    readonly List<int> m_indices = [];

    public Mesh Mesh { get; } = new() { Name = "GridPlacementIndicatorCells", Dynamic = true };

    /// <summary>The height at which marks on the tile are drawn; 0 where the map is not loaded.</summary>
    public static float GetHeight(WmView worldMap, int x, int y) => worldMap.IsSectorLoaded(x, y) ? (worldMap.GetGridPointHeight(x, y) + 1) * 0.5f : 0;

    public void Build(ReadOnlySpan<IntVector2> tiles)
    {
        m_vertices.Clear();
        m_colors.Clear();
        m_indices.Clear();
        foreach (var tile in tiles) AddCell(tile.x, tile.y);
        Mesh.SetVertices(m_vertices);
        Mesh.SetColors(m_colors);
        Mesh.SetTriangles(m_indices);
    }

    void AddCell(int x, int y)
    {
        float h = GetHeight(worldMap, x, y);
        Vector3 a = new(x - 1, h, y - 1), b = new(x, h, y - 1), c = new(x, h, y), d = new(x - 1, h, y);
        AddQuad(a, b, c, d, s_top);
        AddSide(a, b, GetHeight(worldMap, x, y - 1));
        AddSide(d, c, GetHeight(worldMap, x, y + 1));
        AddSide(a, d, GetHeight(worldMap, x - 1, y));
        AddSide(b, c, GetHeight(worldMap, x + 1, y));
    }

    void AddSide(Vector3 a, Vector3 b, float neighbour) => AddQuad(a, b, b with { Y = neighbour }, a with { Y = neighbour }, s_side);

    void AddQuad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Color32 color)
    {
        int first = m_vertices.Count;
        m_vertices.AddRange([a, b, c, d]);
        m_colors.AddRange([color, color, color, color]);
        m_indices.AddRange([first, first + 2, first + 1, first, first + 3, first + 2]);
    }
}
