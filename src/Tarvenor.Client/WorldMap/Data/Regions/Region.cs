using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>A rectangle of claimed tiles. Where regions overlap, the one with the lower order holds the tile.</summary>
public sealed class Region(IObjectWithRegion objectWithRegion, WmRect area, long orderId, RegionType regionType)
{
    public readonly IObjectWithRegion m_objectWithRegion = objectWithRegion;
    public readonly WmRect m_area = area;
    public readonly long m_orderId = orderId;
    public readonly RegionType m_regionType = regionType;
}
