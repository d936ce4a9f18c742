using Tarvenor.Core;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Marches.Ribbons;

/// <summary>A cross-section of a ribbon: a point on its centre line, one on each border, and the ground under them.</summary>
public sealed class VertexTriple
{
    const float HALF_GRIDSIZE = 0.5f;

    GridPoint m_leftGridPoint, m_gridPoint, m_rightGridPoint;
    /// <summary>A further texel that the ribbon covers here.</summary>
    GridPoint? m_additionalGridPoint;

    /// <summary>Where the four texels of the grid point meet those of its upper neighbours.</summary>
    Vector2 UpperCorner => new(m_gridPoint.m_gridPoint.x + HALF_GRIDSIZE, m_gridPoint.m_gridPoint.y + HALF_GRIDSIZE);

    public Vector2 Position => m_gridPoint.m_pos;
    public Vector2 LeftPosition => m_leftGridPoint.m_pos;
    public Vector2 RightPosition => m_rightGridPoint.m_pos;
    /// <summary>The level of the highest ground under the cross-section, at least 1.</summary>
    public int Height { get; private set; }
    /// <summary>True if all ground under the cross-section is flat.</summary>
    public bool Plain { get; private set; }
    /// <summary>The first one on uneven ground, which is always kept.</summary>
    public bool SafeEnd { get; set; }
    /// <summary>The first one on flat ground, or of a new height, which is always kept.</summary>
    public bool SubDivisionBorder { get; set; }

    public void CreateByLeftPoint(GridHelper gridHelper, LineData lineData, VertexInfo left)
    {
        var toCentre = lineData.VectorToBorderLine[LineData.RIGHT];
        Reset(gridHelper, Moved(left, lineData, toCentre));
        m_leftGridPoint = Border(gridHelper, lineData, left);
        m_rightGridPoint = Border(gridHelper, lineData, Moved(left, lineData, 2 * toCentre));
    }

    public void CreateByRightPoint(GridHelper gridHelper, LineData lineData, VertexInfo right)
    {
        var toCentre = lineData.VectorToBorderLine[LineData.LEFT];
        Reset(gridHelper, Moved(right, lineData, toCentre));
        m_leftGridPoint = Border(gridHelper, lineData, Moved(right, lineData, 2 * toCentre));
        m_rightGridPoint = Border(gridHelper, lineData, right);
    }

    /// <summary>Makes the cross-section at the corner that `HasCornerPointInBetween` has found behind the first one.</summary>
    public void GetCornerPoint(GridHelper gridHelper, LineData lineData, VertexTriple first)
    {
        var corner = first.UpperCorner;
        VertexInfo centre = new(LineUtils.GetProjectedPointOnLineFast(lineData.StartPos, lineData.EndPos, corner), EdgeType.None);
        Reset(gridHelper, centre);
        m_leftGridPoint = Border(gridHelper, lineData, Moved(centre, lineData, lineData.VectorToBorderLine[LineData.LEFT]));
        m_rightGridPoint = Border(gridHelper, lineData, Moved(centre, lineData, lineData.VectorToBorderLine[LineData.RIGHT]));
        m_additionalGridPoint = gridHelper.GetAffectedGridPoint(new(corner, EdgeType.Corner));
    }

    /// <summary>True if both cross-sections lie on the texels of one grid point, and the ribbon covers the upper corner of those between them.</summary>
    public static bool HasCornerPointInBetween(LineData lineData, VertexTriple first, VertexTriple second)
    {
        var corner = first.UpperCorner;
        return first.m_gridPoint.m_gridPoint == second.m_gridPoint.m_gridPoint
            && LineUtils.IsLeft(first.LeftPosition, lineData.NormalVectors[LineData.RIGHT], corner)
            && LineUtils.IsLeft(second.RightPosition, lineData.NormalVectors[LineData.LEFT], corner)
            && LineUtils.IsLeft(first.RightPosition, lineData.Direction, corner)
            && !LineUtils.IsLeft(first.LeftPosition, lineData.Direction, corner);
    }

    public void CalculatePlainStatus(IGridDataReader grid) =>
        Plain = IsPlainTile(grid, m_gridPoint) && IsPlainTile(grid, m_leftGridPoint) && IsPlainTile(grid, m_rightGridPoint)
            && (m_additionalGridPoint is not { } additional || IsPlainTile(grid, additional));

    public void CalculateHeight(IGridDataReader grid)
    {
        Height = Math.Max(GetTexelHeight(grid, m_gridPoint), Math.Max(GetTexelHeight(grid, m_leftGridPoint), GetTexelHeight(grid, m_rightGridPoint)));
        if (m_additionalGridPoint is { } additional) Height = Math.Max(Height, GetTexelHeight(grid, additional));
    }

    /// <summary>Water counts as level 1, so a ribbon crosses it at the height of the land.</summary>
    public static int GetTexelHeight(IGridDataReader grid, GridPoint texel)
    {
        int x = texel.m_gridPoint.x, y = texel.m_gridPoint.y;
        if (!grid.IsValidPos(x, y)) return 1;
        int height = grid.GetGridPointHeight(x, y);
        if (grid.GetLakeTypeUnsafe(x, y) == WmLakeType.None) return Math.Max(1, height);
        return grid.GetTileTypeUnsafe(x, y) == WmTileType.Ground ? height + 1 : Math.Max(1, Math.Max(height, (int)grid.GetTileHeightUnsafe(x, y)));
    }

    static bool IsPlainTile(IGridDataReader grid, GridPoint texel) =>
        grid.GetTileType((int)texel.m_texelPivot.X, (int)texel.m_texelPivot.Y) == WmTileType.Ground;

    /// <summary>Only beside an axis-parallel line does a moved point lie on the same grid line.</summary>
    static VertexInfo Moved(VertexInfo vertex, LineData lineData, Vector2 way) =>
        new(vertex.m_pos + way, lineData.LineType == LineType.Sloped ? EdgeType.None : vertex.m_edgeType);

    void Reset(GridHelper gridHelper, VertexInfo centre)
    {
        m_gridPoint = gridHelper.GetAffectedGridPoint(centre);
        m_additionalGridPoint = null;
        SafeEnd = SubDivisionBorder = false;
    }

    GridPoint Border(GridHelper gridHelper, LineData lineData, VertexInfo vertex) =>
        gridHelper.GetAffectedGridPointsForBorderline(lineData, vertex, m_gridPoint, ref m_additionalGridPoint);
}
