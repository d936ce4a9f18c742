/*
 * Places a fixed set of cities, grounds and dungeons, or of monsters, or of alliance buildings
 * round Centre, as m_selection says. On the first frame it gives the player an alliance, hands its
 * own content to the fake map service and runs one of the three Add methods. These all end in Put,
 * which draws the next id, turns an offset into a map area and adds the message that the caller's
 * function builds.
 */
using Tarvenor.Core;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Players;
using Tarvenor.Rules.Tables;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;
using static Tarvenor.Proto.Shared.AllianceBuildingState;
using static Tarvenor.Proto.Shared.AllianceBuildingType;

namespace Tarvenor.Gallery.Maps;

/// <summary>Replaces the scattered things of the offline map with rows that show every look and state.</summary>
sealed class SampleMapThings : View
{
    /// <summary>Far enough from the throne for it to stay out of the rows.</summary>
    public static readonly IntVector2 Centre = new(320, 312);

    static readonly Shr.AllianceInfo s_own = new() { id = 1, name = "Nile Lords", tag = "NIL" },
        s_hostile = new() { id = 2, name = "Sons of Set", tag = "SET" };

    /// <summary>
    /// Read once, on the first frame, so it must be set when the component is added.
    /// </summary>
    [Authored] public Selection m_selection;

    readonly FakeMapContent m_content = new(thingsPerKind: 0);
    long m_lastId = 100;

    public enum Selection { Places, Monsters, AllianceBuildings }

    [Inject] public IDynamicMapDataService MapService { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Without player info the assignment is skipped and the rest still runs.
        PlayerModel.PlayerInfo?.alliance = s_own;
        ((FakeDynamicMapDataService)MapService).Content = m_content;
        if (m_selection == Selection.Places) AddPlaces();
        else if (m_selection == Selection.Monsters) AddMonsters();
        else AddAllianceBuildings();
    }

    void AddPlaces()
    {
        long later = ServerTimeModel.CurrentTime + 3600;
        City(-6, "Bek", 2, s_own);
        City(-3, "Tuya", 6, s_hostile).city!.shieldActiveUntil = later;
        City(3, "Khalid", 11, s_hostile).city!.burningUntil = later;
        City(6, "Amunet", 18, s_own);
        // The cast keeps the number and changes only the enum type, so both enums must number
        // these four alike.
        Shr.ResourceName[] resources =
        [
            .. new[] { WmResourceType.Food, WmResourceType.Brick, WmResourceType.Gold, WmResourceType.Worship }.Select(r => (Shr.ResourceName)r),
        ];
        for (int i = 0; i < 12; i++)
        {
            // The columns are -5, -3, -1, 1, 3 and 5, with the first six grounds at y 3 and the
            // rest at -3. Each resource takes three in a row, at levels 1, 4 and 7. Index 4 is
            // thus brick of level 4 at 3, 3, and is the occupied one. Indexes 10 and 11 name a
            // guardian, so the table needs at least 12 entries.
            var tile = new IntVector2(i % 6 * 2 - 5, i < 6 ? 3 : -3);
            Put(tile, 1, (id, area) => new Resp.MapFarmingGround
            {
                id = id,
                coordinates = LowerLeft(area),
                resource = resources[i / 3],
                currentAmount = 500,
                level = i % 3 * 3 + 1,
                occupier = i == 4 ? Player("Khalid", 11, s_hostile) : null,
                requiredGuardianId = i > 9 ? GuardianTable.All[i].Id : "",
            });
        }
        // The dungeons stand at x -9, -6 and -3 with levels 1, 5 and 9; only the last has
        // lastApostate set.
        foreach (int look in new[] { 0, 1, 2 })
            Put(new(look * 3 - 9, 6), 1,
                (id, area) => new Resp.MapDungeon { id = id, coordinates = LowerLeft(area), level = look * 4 + 1, lastApostate = look == 2 });
    }

    void AddMonsters()
    {
        // Whole-number division puts the five columns at -5, -3, 0, 2 and 5. The three rows have
        // room for 15 guardians, since index 15 would fall on the tile of index 10. The levels
        // repeat as 4, 11, 18.
        foreach (var (i, guardian) in GuardianTable.All.Index())
            Put(new(i % 5 * 5 / 2 - 5, i < 5 ? 5 : i < 10 ? 2 : -2), 1, (id, area) => new Resp.MapMonster
            {
                id = id,
                coordinates = LowerLeft(area),
                monsterIdentifier = guardian.Id,
                level = i % 3 * 7 + 4,
                healthPercentage = 100,
            });
    }

    void AddAllianceBuildings()
    {
        Building(new(-7, 3), AllianceBuildingType_CITADEL, s_own, AllianceBuildingState_ACTIVE);
        Building(new(-4, 3), AllianceBuildingType_FOOD_MILL, s_hostile, AllianceBuildingState_ACTIVE);
        Building(new(3, 3), AllianceBuildingType_CLAY_PIT, s_own, AllianceBuildingState_REGENERATING);
        Building(new(6, 3), AllianceBuildingType_GOLD_MINE, s_own, AllianceBuildingState_ACTIVE);
        Building(new(-6, -2), AllianceBuildingType_CITADEL, s_own, AllianceBuildingState_CONSTRUCTING, pointsPerSecond: 1);
        Building(new(-3, -2), AllianceBuildingType_GOLD_MINE, s_hostile, AllianceBuildingState_CONSTRUCTING);
        Building(new(3, -2), AllianceBuildingType_CITADEL, s_hostile, AllianceBuildingState_INVADED, pointsPerSecond: -1);
    }

    Resp.MapCity City(int x, string name, int level, Shr.AllianceInfo alliance) => Put(new(x, 0), 1, (id, area) =>
        new Resp.MapCity { city = new() { id = id, name = name }, coordinates = LowerLeft(area), playerInfo = Player(name, level, alliance) });

    /// <summary>
    /// A rate other than 0, even a negative one, also gives the building 500 points; with the
    /// default rate it has none.
    /// </summary>
    void Building(IntVector2 tile, Shr.AllianceBuildingType type, Shr.AllianceInfo alliance, Shr.AllianceBuildingState state, double pointsPerSecond = 0) =>
        Put(tile, 2, (id, area) => new Resp.MapAllianceBuilding
        {
            id = id,
            type = type,
            level = 3,
            state = state,
            allianceInfo = alliance,
            constructionPoints = pointsPerSecond == 0 ? 0 : 500,
            constructionPointsPerSecond = pointsPerSecond,
            lowerLeftCoordinate = LowerLeft(area),
            upperRightCoordinate = new() { x = area.X2 - 1, y = area.Y2 - 1 },
        });

    /// <param name="tile">Relative to the player's city.</param>
    T Put<T>(IntVector2 tile, int size, Func<long, WmRect, T> make) where T : Proto.WireMessage
    {
        var area = new WmRect(Centre.x + tile.x, Centre.y + tile.y, size, size);
        // The id is raised before make runs, because Player reads m_lastId: an owner or occupier
        // gets the same id as its city or ground.
        var message = make(++m_lastId, area);
        m_content.Add(m_lastId, area, message);
        return message;
    }

    Shr.PlayerInfo Player(string name, int level, Shr.AllianceInfo alliance) =>
        new() { id = (int)m_lastId, name = name, palaceLevel = level, alliance = alliance };

    static Shr.Coordinates LowerLeft(WmRect area) => new() { x = area.X, y = area.Y };
}
