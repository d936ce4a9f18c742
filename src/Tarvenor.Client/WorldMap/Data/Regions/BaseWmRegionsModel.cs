using Tarvenor.Frame;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// Flattens overlapping territories into a grid that answers who holds a tile.
public abstract class BaseWmRegionsModel : TvModel
{
    readonly List<Building> m_objectsWithRegion = [];
    WmRect m_calculatedRect;
    Region?[] m_regions = [];

    /// The territory that the building being placed would claim. It is painted last.
    public IObjectWithRegion? BuildModeDummy { get; set; }

    public abstract RegionType GetTerritoryType();

    public Region? GetRegionAtCoordinate(int x, int y) => m_calculatedRect.Intersects(x, y) ? m_regions[GetCellIndex(x, y)] : null;

    /// One element per tile, row by row.
    public Region?[] GetRegionsInRect(WmRect rect)
    {
        var regions = new Region?[rect.Width * rect.Height];
        for (int i = 0; i < regions.Length; i++) regions[i] = GetRegionAtCoordinate(rect.X + i % rect.Width, rect.Y + i / rect.Width);
        return regions;
    }

    public void RecalculateRegions()
    {
        List<Region> regions = [.. m_objectsWithRegion.SelectMany(owner => owner.Regions), .. BuildModeDummy?.Regions ?? []];
        regions.RemoveAll(region => region.m_area.IsEmpty);
        m_calculatedRect = regions.Count > 0 ? regions[0].m_area : WmRect.Empty;
        foreach (var region in regions) m_calculatedRect.Merge(region.m_area);
        m_regions = regions.Count > 0 ? new Region?[m_calculatedRect.Width * m_calculatedRect.Height] : [];
        foreach (var region in regions) Paint(region);
    }

    protected void ClearBuildings() => m_objectsWithRegion.Clear();

    /// Replaces a building with the same id, so that panning back and forth does not pile up copies.
    protected void SetBuilding(long id, int ownerId, IEnumerable<(WmRect Area, long Order)> territories)
    {
        var building = new Building(id, ownerId);
        building.Regions = [.. territories.Select(territory => new Region(building, territory.Area, territory.Order, GetTerritoryType()))];
        int index = m_objectsWithRegion.FindIndex(held => held.Id == id);
        if (index < 0) m_objectsWithRegion.Add(building);
        else m_objectsWithRegion[index] = building;
    }

    void Paint(Region region)
    {
        for (int y = region.m_area.Y; y < region.m_area.Y2; y++)
        {
            for (int x = region.m_area.X; x < region.m_area.X2; x++)
            {
                ref var cell = ref m_regions[GetCellIndex(x, y)];
                if (cell == null || region.m_orderId < cell.m_orderId) cell = region;
            }
        }
    }

    int GetCellIndex(int x, int y) => x - m_calculatedRect.X + (y - m_calculatedRect.Y) * m_calculatedRect.Width;

    /// An alliance building or a throne-wars location.
    sealed class Building(long id, int ownerId) : IObjectWithRegion
    {
        public long Id => id;
        public int OwnerId => ownerId;
        public Region[] Regions { get; set; } = [];
    }
}
