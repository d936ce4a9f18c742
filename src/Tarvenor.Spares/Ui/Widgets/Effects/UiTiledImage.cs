/*
 * Rebuilds a mesh of four vertices as rows and columns of quads, each showing the UV bounds of the
 * source quad. Modify settles the counts first, where a tile size above 0 overrides a count given
 * to SetTileCount. It then reads the old quad, clears the builder and adds the tiles.
 */
namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Repeats a single quad as a grid of whole tiles.</summary>
public sealed class UiTiledImage : MeshModifier
{
    [Authored] public int m_numTilesX = 5, m_numTilesY = 1;
    /// <summary>Above 0, the count on that axis is the one that comes closest to this tile size.</summary>
    [Authored] public float m_tileWidth, m_tileHeight;

    /// <summary>Counts below 1 are ignored.</summary>
    public void SetTileCount(int x, int y)
    {
        if (x < 1 || y < 1 || x == m_numTilesX && y == m_numTilesY) return;
        m_numTilesX = x;
        m_numTilesY = y;
        Graphic?.MarkMeshDirty();
    }

    protected override void Modify(VertexBuilder v)
    {
        if (v.Count != 4) return;
        Rect area = v.PositionBounds(), uv = VertexStreams.BoundsOf(v.Uv0.AsSpan());
        m_numTilesX = TileCount(area.Width, m_tileWidth, m_numTilesX);
        m_numTilesY = TileCount(area.Height, m_tileHeight, m_numTilesY);
        if (m_numTilesX == 1 && m_numTilesY == 1) return;

        // Read before FastClear empties the builder. This one corner supplies the whole grid, so
        // differences between the corners are not kept.
        var source = v[3];
        var cell = area.Size / new Vector2(m_numTilesX, m_numTilesY);
        v.FastClear();
        for (int row = 0; row < m_numTilesY; row++)
            for (int column = 0; column < m_numTilesX; column++)
            {
                var min = area.Min + cell * new Vector2(column, row);
                v.AddQuad(min, min + cell, uv.Min, uv.Max, source.Color);
            }
        v.Uv1.AsSpan().Fill(source.Uv1);
        v.Normals.AsSpan().Fill(source.Normal);
        v.Tangents.AsSpan().Fill(source.Tangent);
    }

    /// <summary>
    /// Adding 0.5 before the cast rounds to the nearest count: length 100 with tiles of 30 gives
    /// 3.83, cut to 3.
    /// </summary>
    static int TileCount(float length, float tileLength, int count) => Math.Max(1, tileLength > 0 ? (int)(length / tileLength + 0.5f) : count);
}
