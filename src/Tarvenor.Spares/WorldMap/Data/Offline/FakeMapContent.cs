/*
 * Fills a map with random things, sector by sector, and finds those that lie in a requested
 * rectangle. Collect first has the sectors under the rectangle populated, then filters the one
 * list of things and sorts the messages by type into a viewport. Populate draws places from a
 * generator seeded with the sector's index, and HasRoom accepts a place by the sector's grid and
 * the tiles already taken. Things added by hand go through the same Add, so those added before a
 * sector is populated keep random ones off their tiles.
 */
using Tarvenor.Core;
using Tarvenor.Net.Serialization;
using Tarvenor.Proto;
using Tarvenor.Rules;
using Tarvenor.Services.Assets;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>The things of the offline map. Each sector is populated when it is first asked for, always in the same way.</summary>
/// <param name="thingsPerKind">How many cities, farming grounds, dungeons and monsters a sector holds, of each.</param>
public sealed class FakeMapContent(int thingsPerKind = 200)
{
    const int CITADELS_PER_SECTOR = 12, CITADEL_SIZE = 3, RESOURCE_BUILDING_SIZE = 2, THRONE_SIZE = 4, IDS_PER_SECTOR = 100_000;

    readonly List<(long Id, WmRect Area, WireMessage Message)> m_things = [];
    readonly HashSet<ushort> m_populatedSectors = [];
    readonly HashSet<IntVector2> m_takenTiles = [];
    WmSectorMapping? m_mapping;

    /// <summary>Those whose straight way crosses a requested area are listed.</summary>
    public List<Resp.March> Marches { get; } = [];

    /// <summary>Puts a map message on these tiles, whatever the ground is.</summary>
    public void Add(long id, WmRect area, WireMessage message)
    {
        m_things.Add((id, area, message));
        // Walks the area row by row: in one 3 wide at 10, 20, i = 4 gives tile 11, 21. Nothing
        // here tests whether a tile is already taken; HasRoom does that for random things.
        for (int i = 0; i < area.Width * area.Height; i++) m_takenTiles.Add(new(area.X + i % area.Width, area.Y + i / area.Width));
    }

    /// <summary>
    /// The cast to a nullable makes an unknown id give null; without it the default would look like
    /// tile 0, 0.
    /// </summary>
    public IntVector2? FindTile(long id) =>
        m_things.Where(thing => thing.Id == id).Select(thing => (IntVector2?)new IntVector2(thing.Area.X, thing.Area.Y)).FirstOrDefault();

    /// <summary>Nothing is listed on the tile of the player's city.</summary>
    public Resp.Viewport Collect(WmRect tiles, IntVector2 playerCity)
    {
        PopulateSectorsUnder(tiles);
        var messages = m_things.Where(thing => thing.Area.Intersects(tiles) && !thing.Area.Intersects(playerCity)).Select(thing => thing.Message).ToList();
        return new()
        {
            mapCities = [.. messages.OfType<Resp.MapCity>()],
            farmingGrounds = [.. messages.OfType<Resp.MapFarmingGround>()],
            dungeons = [.. messages.OfType<Resp.MapDungeon>()],
            monsters = [.. messages.OfType<Resp.MapMonster>()],
            allianceBuildings = [.. messages.OfType<Resp.MapAllianceBuilding>()],
            throneWarsLocations = [.. messages.OfType<Resp.MapThroneWarsLocation>()],
            marches = [.. Marches.Where(march => Crosses(march, tiles))],
        };
    }

    static bool Crosses(Resp.March march, WmRect tiles) =>
        tiles.LineIntersects(new(march.origin!.x, march.origin.y), new(march.target!.x, march.target.y));

    /// <summary>Reads the grid alone: the sector's textures are shared with the sector cache, which owns them.</summary>
    static IGridData? ReadGrid(string? fileName) =>
        ResourceSerializer.ReadSync<GridOnly>(WmSerializer.ASSETBUNDLE_WORLDMAP, WmSerializer.DEFAULT_RESOURCE_DIR + fileName)?.Sector.GridData;

    static bool IsFree(IGridData grid, int x, int y) =>
        grid.GetTileHeight(x, y) != 0 && grid.GetTileType(x, y) == WmTileType.Ground && !grid.GetBlocking(x, y);

    void PopulateSectorsUnder(WmRect tiles)
    {
        if (m_mapping == null && !WmSerializer.ReadSectorsSync(out m_mapping)) return;
        for (ushort index = 0; index < m_mapping.SectorCount; index++)
        {
            m_mapping.GetSectorOffsetByIndex(index, out int x, out int y);
            var area = new WmRect(x, y, m_mapping.SectorWidth, m_mapping.SectorHeight);
            // The order of the tests matters: a sector is marked only when it is asked for, and
            // before its grid is read, so one without a readable grid stays empty and is not tried
            // again.
            if (area.Intersects(tiles) && m_populatedSectors.Add(index) && ReadGrid(m_mapping.GetSector(index)) is { } grid) Populate(index, area, grid);
        }
    }

    void Populate(ushort index, WmRect sector, IGridData grid)
    {
        // The same generator picks places and properties, so one more draw changes whatever
        // follows in the sector.
        var dice = new Random(index);
        var things = new FakeMapThings(dice);
        // Sector 0 hands out ids from 100,001, sector 1 from 200,001. They stay apart while a
        // sector holds at most 100,000 things.
        long lastId = (index + 1L) * IDS_PER_SECTOR;

        var throne = new WmRect((WorldLayout.Side - THRONE_SIZE) / 2, (WorldLayout.Side - THRONE_SIZE) / 2, THRONE_SIZE, THRONE_SIZE);
        // The throne is placed without a look at the ground, and before the scattering, which then
        // keeps off its tiles. Arguments are evaluated from left to right, so the message gets the
        // raised id too.
        if (sector.Contains(throne)) Add(++lastId, throne, FakeMapThings.Throne(lastId, throne));
        Scatter(Math.Min(CITADELS_PER_SECTOR, thingsPerKind), CITADEL_SIZE, things.Citadel);
        Scatter(Math.Min(CITADELS_PER_SECTOR, thingsPerKind), RESOURCE_BUILDING_SIZE, things.ResourceBuilding);
        Scatter(thingsPerKind, 1, things.City);
        Scatter(thingsPerKind, 1, things.FarmingGround);
        Scatter(thingsPerKind, 1, things.Dungeon);
        Scatter(thingsPerKind, 1, things.Monster);

        // A sector without enough free tiles simply gets fewer things.
        void Scatter(int count, int size, Func<long, WmRect, WireMessage> create)
        {
            // The limit is fixed from the first count: 200 things get 4,000 tries, and a place
            // without room costs a try but leaves count as it is.
            for (int tries = 20 * count; tries > 0 && count > 0; tries--)
            {
                var area = new WmRect(sector.X + dice.Next(sector.Width), sector.Y + dice.Next(sector.Height), size, size);
                if (!HasRoom(area, sector, grid)) continue;
                Add(++lastId, area, create(lastId, area));
                count--;
            }
        }
    }

    bool HasRoom(WmRect area, WmRect sector, IGridData grid)
    {
        for (int y = area.Y; y < area.Y2; y++)
        {
            for (int x = area.X; x < area.X2; x++)
            {
                // The grid counts from the sector's corner, the taken tiles from the map's.
                if (!IsFree(grid, x - sector.X, y - sector.Y) || m_takenTiles.Contains(new(x, y))) return false;
            }
        }
        return true;
    }

    sealed class GridOnly : ITvSerializable
    {
        public WmStaticSectorData Sector { get; } = new();

        public void Serialize(SerializerBase serializer, ushort version) => Sector.Serialize(serializer, version);
    }
}
