using Tarvenor.Core;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Marches.Ribbons;

/// <summary>Finds the texels that a line enters where it crosses the grid.</summary>
public readonly struct GridHelper(int gridUnitSize, Vector2 lineDirection)
{
    /// <summary>Lets a free point that happens to lie on a grid line count for the texel ahead, as a crossing does.</summary>
    const float NUDGE = 0.001f;

    readonly Vector2 _lineDirection = lineDirection;
    readonly float _texelSize = gridUnitSize * 0.5f, _halfTexelSize = gridUnitSize * 0.25f;

    public GridPoint GetGridPoint(Vector2 position) => new(Nearest(position), position, GetTexelPivotPoint(position));

    /// <summary>The middle of the texel at a position. A border belongs to the texel before it.</summary>
    public Vector2 GetTexelPivotPoint(Vector2 position) => position + new Vector2(GetTexelCenter(position.X), GetTexelCenter(position.Y));

    /// <summary>The way from a coordinate to the middle of its texel.</summary>
    public float GetTexelCenter(float coordinate)
    {
        float fraction = coordinate - MathF.Floor(coordinate);
        return _halfTexelSize - (fraction > _texelSize ? fraction - _texelSize : fraction);
    }

    public int GetTexelIndex(float offset) => (int)(offset / _texelSize);

    /// <summary>The texel behind the crossed grid line, in the direction of travel.</summary>
    public GridPoint GetAffectedGridPoint(VertexInfo vertex)
    {
        var pivot = vertex.m_edgeType == EdgeType.None
            ? GetTexelPivotPoint(vertex.m_pos + _lineDirection * NUDGE)
            : vertex.m_pos + ToTexelBehind(vertex, _lineDirection);
        return new(Nearest(pivot), vertex.m_pos, pivot);
    }

    /// <summary>The texel under a point on the border of a ribbon. If it touches the texel of the centre line at a corner only, the ribbon also covers
    /// the texel between the two, which is then the additional one.</summary>
    public GridPoint GetAffectedGridPointsForBorderline(LineData lineData, VertexInfo vertex, GridPoint main, ref GridPoint? additional)
    {
        var border = GetAffectedGridPoint(vertex);
        if (vertex.m_edgeType == EdgeType.None && SharesRowOrColumn(border.m_texelPivot, main.m_texelPivot)) return border;
        var between = GetGridPoint(PointBetween(lineData, vertex, border, main));
        additional = between == border || between == main ? null : between;
        return border;
    }

    static IntVector2 Nearest(Vector2 position) => new(Maths.Round(position.X), Maths.Round(position.Y));

    Vector2 ToTexelBehind(VertexInfo vertex, Vector2 direction) => vertex.m_edgeType switch
    {
        EdgeType.Horizontal => new(GetTexelCenter(vertex.m_pos.X), HalfTexel(direction.Y)),
        EdgeType.Vertical => new(HalfTexel(direction.X), GetTexelCenter(vertex.m_pos.Y)),
        _ => new(HalfTexel(direction.X), HalfTexel(direction.Y)),
    };

    float HalfTexel(float direction) => direction > 0 ? _halfTexelSize : -_halfTexelSize;

    bool SharesRowOrColumn(Vector2 a, Vector2 b) => GetTexelIndex(a.X) == GetTexelIndex(b.X) || GetTexelIndex(a.Y) == GetTexelIndex(b.Y);

    Vector2 PointBetween(LineData lineData, VertexInfo vertex, GridPoint border, GridPoint main)
    {
        Vector2 position = vertex.m_pos, toCentre = main.m_pos - position;
        switch (vertex.m_edgeType)
        {
            case EdgeType.None:
                var corner = Vector2.Max(border.m_texelPivot, main.m_texelPivot) - new Vector2(_halfTexelSize);
                return LineUtils.GetProjectedPointOnLineFast(main.m_pos, position, corner);
            case EdgeType.Horizontal:
                return position + new Vector2(0, lineData.LineType == LineType.Vertial ? _halfTexelSize * lineData.Direction.Y : HalfTexel(toCentre.Y));
            case EdgeType.Vertical:
                return position + new Vector2(lineData.LineType == LineType.Horizontal ? _halfTexelSize * lineData.Direction.X : HalfTexel(toCentre.X), 0);
            default:
                return position + new Vector2(HalfTexel(toCentre.X), HalfTexel(toCentre.Y));
        }
    }
}
