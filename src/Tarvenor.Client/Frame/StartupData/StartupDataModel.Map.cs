/*
 * Finds map sectors by their coordinates and tells how large the map is. IndexMap stores them
 * under one number computed from x and y, and the lookup computes the same number.
 */
namespace Tarvenor.Frame.StartupData;

/// <summary>The sectors of the world map.</summary>
public sealed partial class StartupDataModel
{
    const int SECTORS_PER_ROW = 256;

    Dictionary<int, Resp.MapSectorData> m_mapSectorData = [];

    public int HorizontalSectorCount { get; private set; }
    public int VerticalSectorCount { get; private set; }
    public int SectorCount { get; private set; }
    public int MaxBookmarksCount => m_staticData.maximumMapBookmarkCount;

    /// <summary>
    /// Sector (3, 2) gets 3 + 256 * 2 = 515. This is unique only for x from 0 to 255: (256, 0)
    /// would share 256 with (0, 1).
    /// </summary>
    public int GetMapSectorIndex(int x, int y) => x + SECTORS_PER_ROW * y;
    public Resp.MapSectorData? GetMapSectorData(int x, int y) => m_mapSectorData.GetValueOrDefault(GetMapSectorIndex(x, y));
    public int GetAllianceTeleportRange() => m_staticData.allianceTeleportMaximumDistance;

    void IndexMap()
    {
        var sectors = m_staticData.mapSectors;
        m_mapSectorData = Table(sectors, sector => GetMapSectorIndex(sector.x, sector.y));
        // Max throws on an empty list.
        if (sectors.Count == 0) return;
        // Coordinates start at 0, so a highest x of 15 means 16 columns.
        HorizontalSectorCount = sectors.Max(sector => sector.x) + 1;
        VerticalSectorCount = sectors.Max(sector => sector.y) + 1;
        SectorCount = sectors.Count;
    }
}
