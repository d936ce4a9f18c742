using Tarvenor.Frame;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>Answers who holds a tile where territories overlap.
/// They are few and may lie far apart, so a list is searched instead of a grid being kept.</summary>
public abstract class BaseWmRegionsModel : TvModel
{
    readonly List<Building> m_objectsWithRegion = [];
    readonly List<Region> m_regions = [];

    /// <summary>The territory that the building being placed would claim. It yields to all others of the same order.</summary>
    public IObjectWithRegion? BuildModeDummy { get; set; }

    public abstract RegionType GetTerritoryType();

    public Region? GetRegionAtCoordinate(int x, int y)
    {
        Region? holder = null;
        foreach (var region in m_regions)
            if (region.m_area.Intersects(x, y) && (holder == null || region.m_orderId < holder.m_orderId)) holder = region;
        return holder;
    }

    /// <summary>One element per tile, row by row. An array that is reused may be longer.</summary>
    public Region?[] GetRegionsInRect(WmRect rect, Region?[]? reused = null)
    {
        int count = rect.Width * rect.Height;
        var holders = reused?.Length >= count ? reused : new Region?[count];
        Array.Clear(holders);
        foreach (var region in m_regions)
        {
            var shared = region.m_area;
            shared.Intersect(rect);
            for (int y = shared.Y; y < shared.Y2; y++)
                for (int x = shared.X; x < shared.X2; x++)
                {
                    ref var holder = ref holders[(y - rect.Y) * rect.Width + x - rect.X];
                    if (holder == null || region.m_orderId < holder.m_orderId) holder = region;
                }
        }
        return holders;
    }

    public void RecalculateRegions()
    {
        m_regions.Clear();
        foreach (var owner in m_objectsWithRegion) m_regions.AddRange(owner.Regions);
        m_regions.AddRange(BuildModeDummy?.Regions ?? []);
    }

    protected void ClearBuildings() => m_objectsWithRegion.Clear();

    /// <summary>Replaces a building with the same id, so that panning back and forth does not pile up copies.</summary>
    protected void SetBuilding(long id, int ownerId, IEnumerable<(WmRect Area, long Order)> territories)
    {
        var building = new Building(id, ownerId);
        building.Regions = [.. territories.Select(territory => new Region(building, territory.Area, territory.Order, GetTerritoryType()))];
        int index = m_objectsWithRegion.FindIndex(held => held.Id == id);
        if (index < 0) m_objectsWithRegion.Add(building);
        else m_objectsWithRegion[index] = building;
    }

    /// <summary>An alliance building or a throne-wars location.</summary>
    sealed class Building(long id, int ownerId) : IObjectWithRegion
    {
        public long Id => id;
        public int OwnerId => ownerId;
        public Region[] Regions { get; set; } = [];
    }
}
