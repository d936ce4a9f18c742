using Tarvenor.Core;

namespace Tarvenor.WorldMap.Geometry;

/// <summary>A texel (a quarter of a tile) and the grid point at its corner, whose height is the height of the texel.</summary>
/// <param name="m_pos">The point that the texel was found for. It does not count for equality.</param>
/// <param name="m_texelPivot">The middle of the texel.</param>
public readonly record struct GridPoint(IntVector2 m_gridPoint, Vector2 m_pos, Vector2 m_texelPivot)
{
    public bool Equals(GridPoint other) => m_gridPoint == other.m_gridPoint && Maths.SamePoint(m_texelPivot, other.m_texelPivot);
    public override int GetHashCode() => m_gridPoint.GetHashCode();
}
