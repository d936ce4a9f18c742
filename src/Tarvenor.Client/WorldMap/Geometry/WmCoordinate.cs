namespace Tarvenor.WorldMap.Geometry;

/// A compact tile coordinate for keys of hash tables; use it with WmCoordinateEqualityComparer.
public struct WmCoordinate(ushort x, ushort y)
{
    public ushort x = x;
    public ushort y = y;
}
