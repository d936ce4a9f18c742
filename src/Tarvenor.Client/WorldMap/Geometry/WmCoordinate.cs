namespace Tarvenor.WorldMap.Geometry;

/// <summary>A compact tile coordinate for keys of hash tables; use it with WmCoordinateEqualityComparer.</summary>
public struct WmCoordinate(ushort x, ushort y)
{
    public ushort x = x;
    public ushort y = y;
}
