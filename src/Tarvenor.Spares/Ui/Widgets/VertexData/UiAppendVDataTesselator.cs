using Tarvenor.Ui.Widgets.Effects;

namespace Tarvenor.Ui.Widgets.VertexData;

/// <summary>Subdivides each quad of a graphic into a grid. Add it before the effects that need the vertices, such as `UiVertexBending`.</summary>
public sealed class UiAppendVDataTesselator : MeshModifier
{
    const float MIN_CELL_SIZE = 0.0001f, MAX_CELLS = 300;
    const int INDICES_PER_QUAD = 6;

    static readonly List<UiVertex> s_bufferVertices = [];

    /// <summary>The largest size of a cell, in the graphic's units.</summary>
    [Authored] public float m_tessellationSizeX = 30, m_tessellationSizeY = 30;

    protected override void Modify(VertexBuilder v)
    {
        if (!IsMadeOfQuads(v)) return;
        bool isFilled = Graphic is Image { Type: ImageType.Filled };
        v.GetUiVertexStreamQuads(s_bufferVertices);
        v.FastClear();
        for (int first = 0; first < s_bufferVertices.Count; first += 4) Subdivide(v, s_bufferVertices.AsSpan().Slice(first, 4), isFilled);
    }

    /// <summary>The two triangles of a quad share their corners 2 and 0.</summary>
    static bool IsMadeOfQuads(VertexBuilder v)
    {
        if (v.Indices.Count % INDICES_PER_QUAD != 0) return false;
        for (int first = 0; first < v.Indices.Count; first += INDICES_PER_QUAD)
            if (Corner(first + 2) != Corner(first + 3) || Corner(first) != Corner(first + 5)) return false;
        return true;

        Vector3 Corner(int index) => v.Positions[v.Indices[index]];
    }

    void Subdivide(VertexBuilder v, ReadOnlySpan<UiVertex> quad, bool isFilled)
    {
        Vector3 top = quad[2].Position - quad[1].Position, bottom = quad[3].Position - quad[0].Position;
        Vector3 left = quad[1].Position - quad[0].Position, right = quad[2].Position - quad[3].Position;
        // The quads of a filled image need not be rectangles: the longer of two opposite edges counts.
        int columns = CellCount(!isFilled || top.X > bottom.X ? top : bottom, m_tessellationSizeX);
        int rows = CellCount(!isFilled || left.Y > right.Y ? left : right, m_tessellationSizeY);
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                float x0 = (float)column / columns, x1 = (column + 1f) / columns, y0 = (float)row / rows, y1 = (row + 1f) / rows;
                v.AddQuad(PointOf(quad, x0, y0), PointOf(quad, x0, y1), PointOf(quad, x1, y1), PointOf(quad, x1, y0));
            }
    }

    static int CellCount(Vector3 edge, float cellSize) => (int)MathF.Ceiling(Math.Clamp(edge.Length() / Math.Max(MIN_CELL_SIZE, cellSize), 1, MAX_CELLS));

    static UiVertex PointOf(ReadOnlySpan<UiVertex> quad, float x, float y)
    {
        var point = new UiVertex { Color = quad[0].Color, Normal = quad[0].Normal, Tangent = quad[0].Tangent };
        ReadOnlySpan<float> weights = [(1 - x) * (1 - y), (1 - x) * y, x * y, x * (1 - y)];
        for (int i = 0; i < weights.Length; i++)
        {
            point.Position += quad[i].Position * weights[i];
            point.Uv0 += quad[i].Uv0 * weights[i];
            point.Uv1 += quad[i].Uv1 * weights[i];
        }
        return point;
    }
}
