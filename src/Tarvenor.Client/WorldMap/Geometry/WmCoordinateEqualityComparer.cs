/*
 * Lets hash tables match tiles by both coordinates.
 */
namespace Tarvenor.WorldMap.Geometry;

/// <summary>Compares tile coordinates without boxing them.</summary>
public sealed class WmCoordinateEqualityComparer : IEqualityComparer<WmCoordinate>
{
    public bool Equals(WmCoordinate a, WmCoordinate b) => a.x == b.x && a.y == b.y;
    /// <summary>
    /// Different tiles may collide: (0, 23) and (1, 0) both give 9016.
    /// </summary>
    public int GetHashCode(WmCoordinate coordinate) => (17 * 23 + coordinate.x) * 23 + coordinate.y;
}
