using Tarvenor.Core;
using Tarvenor.WorldMap.Geometry;
using static Tarvenor.WorldMap.Views.WmRegionBorders;

namespace Tarvenor.WorldMap.Views;

/// <summary>Builds the bands along the borders of territories. A vertex's alpha is 1 on the border and falls to 0 across the tile;
/// the shader makes a line of it.</summary>
/// <param name="levelAt">The logical height of a grid point.</param>
public sealed class WmRegionMesh(Func<int, int, byte> levelAt)
{
    /// <summary>Quads along a tile's side: enough for a band to climb a cliff.</summary>
    const int CELLS = 6;
    const float LIFT = 0.04f;

    readonly List<Vector3> m_vertices = [];
    readonly List<Color32> m_colors = [];
    readonly List<int> m_indices = [];

    public Mesh Mesh { get; } = new() { Name = "Region borders", Dynamic = true };

    /// <param name="texels">Row by row; the tile must not lie on their outermost ring.</param>
    public static WmRegionBorders CalculateNeighbourFlags(ReadOnlySpan<WmRegionTexel> texels, int width, int index)
    {
        long owner = texels[index].m_ownerId;
        var flags = None;
        if (texels[index - 1].m_ownerId != owner) flags |= Left;
        if (texels[index + 1].m_ownerId != owner) flags |= Right;
        if (texels[index - width].m_ownerId != owner) flags |= Top;
        if (texels[index + width].m_ownerId != owner) flags |= Bottom;
        if ((flags & (Top | Left)) == None && texels[index - width - 1].m_ownerId != owner) flags |= TopLeft;
        if ((flags & (Top | Right)) == None && texels[index - width + 1].m_ownerId != owner) flags |= TopRight;
        if ((flags & (Bottom | Left)) == None && texels[index + width - 1].m_ownerId != owner) flags |= BottomLeft;
        if ((flags & (Bottom | Right)) == None && texels[index + width + 1].m_ownerId != owner) flags |= BottomRight;
        return flags;
    }

    /// <summary>Replaces the mesh's content. False if there is no border to draw.</summary>
    public bool Build(ReadOnlySpan<WmRegionTexel> texels, WmRect rect)
    {
        m_vertices.Clear();
        m_colors.Clear();
        m_indices.Clear();
        for (int row = 1; row < rect.Height - 1; row++)
            for (int column = 1; column < rect.Width - 1; column++)
            {
                int index = row * rect.Width + column;
                if (texels[index].m_ownerId == WmRegionTexel.Unclaimed.m_ownerId) continue;
                var flags = CalculateNeighbourFlags(texels, rect.Width, index);
                if (flags != None) AddTile(rect.X + column, rect.Y + row, flags, texels[index].m_color);
            }
        if (m_vertices.Count == 0) return false;
        Mesh.SetVertices(m_vertices);
        Mesh.SetColors(m_colors);
        Mesh.SetTriangles(m_indices);
        return true;
    }

    /// <summary>How near a point of the tile (0 to 1 on both axes) lies to its borders.</summary>
    static float EdgeValue(WmRegionBorders flags, float x, float y)
    {
        float sides = Math.Max(Math.Max(Of(Left, 1 - x), Of(Right, x)), Math.Max(Of(Top, 1 - y), Of(Bottom, y)));
        float top = Math.Max(Of(TopLeft, 1 - x), Of(TopRight, x)) * (1 - y), bottom = Math.Max(Of(BottomLeft, 1 - x), Of(BottomRight, x)) * y;
        return Math.Max(sides, Math.Max(top, bottom));

        float Of(WmRegionBorders flag, float value) => (flags & flag) != None ? value : 0;
    }

    /// <summary>Rises before banks and cliffs do, wherever the terrain shader has moved them, so that the band never sinks into the ground.</summary>
    static float HeightOver(float level) => LIFT + (level < 1
        ? Maths.Lerp(WmGroundAssets.WATER_LEVEL, 1, (level - 0.2f) / 0.3f)
        : Maths.Lerp(1, WmUnitConverter.ConvertLogicalToRenderHeight(2), (level - 1.1f) / 0.25f));

    /// <summary>Covers the unit square around the grid point.</summary>
    void AddTile(int x, int y, WmRegionBorders flags, Color color)
    {
        Span<float> levels = stackalloc float[9];
        for (int i = 0; i < levels.Length; i++) levels[i] = levelAt(x + i % 3 - 1, y + i / 3 - 1);

        int first = m_vertices.Count;
        for (int row = 0; row <= CELLS; row++)
            for (int column = 0; column <= CELLS; column++)
            {
                float u = column / (float)CELLS, v = row / (float)CELLS;
                m_vertices.Add(new(x - 1 + u, HeightOver(Sample(levels, u + 0.5f, v + 0.5f)), y - 1 + v));
                m_colors.Add(color with { A = EdgeValue(flags, u, v) });
                if (row == CELLS || column == CELLS) continue;
                // The diagonal points at the tile's nearest corner, where two borders meet.
                int a = first + row * (CELLS + 1) + column, b = a + 1, c = a + CELLS + 1, d = c + 1;
                m_indices.AddRange(row < CELLS / 2 == column < CELLS / 2 ? [a, c, d, a, d, b] : (ReadOnlySpan<int>)[a, c, b, b, c, d]);
            }
    }

    static float Sample(ReadOnlySpan<float> threeByThree, float x, float y)
    {
        int corner = (int)y * 3 + (int)x;
        return QuadInterpolator.Interpolate(threeByThree[corner], threeByThree[corner + 1], threeByThree[corner + 3], threeByThree[corner + 4], x % 1, y % 1);
    }
}
