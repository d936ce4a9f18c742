/*
 * Sets up the world that the tests of alliance buildings share and offers helpers to place, change
 * and inspect buildings and to send marches there. InitializeAsync founds the alliance, remembers
 * its id and the player's city, and only then researches, clears the land and hands out troops,
 * since these steps use both values. Footprint and PlaceCitadel go through the server's own
 * request with all its checks, while Build and ChangeSite write to the server's books directly.
 * Positions are counted in tiles east of Home, so a negative distance lies to the west.
 */
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.AlliancePowers;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Troops;
using static Tarvenor.Proto.Shared.AllianceBuildingType;

namespace Tarvenor.Server.Tests.Services.AllianceBuildings;

/// <summary>Base class for server tests with two allies, whose alliance can construct buildings. The friend's city is ten tiles west of the player's, and the
/// surrounding tiles are free.</summary>
public abstract class BuildingTest : AllianceTest
{
    protected const Shr.TroopId SPEARS = Shr.TroopId.TroopId_TROOP_T1_DAMAGER;
    protected const int DISTANCE = 10;

    protected int Alliance { get; private set; }
    protected Tile Home { get; private set; }

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        Alliance = await FoundWithFriend();
        Home = Tile.Of((await State()).city!.coordinates);
        // The gold mine is left out, so tests can show that a building without research is
        // refused.
        await Research(AllianceBuildingType_CITADEL, AllianceBuildingType_FOOD_MILL);
        await Change(_ =>
        {
            // The land has to be cleared before the friend's city moves there. Twice the distance
            // covers both that city and the usual building site on the other side.
            Clear(Home.Around(2 * DISTANCE));
            Server.Get<MapBook>().MoveCity(FRIEND_ID, Home with { X = Home.X - DISTANCE });
        });
        foreach (int player in new[] { ME, FRIEND_ID }) await Give(player, 1000);
    }

    /// <summary>Moves cities of bots in the area to the other end of their sector.</summary>
    void Clear(TileArea area)
    {
        var map = Server.Get<MapBook>();
        // Copied first, because the loop removes things from the map and adds others.
        foreach (var thing in map.ThingsIn(area).ToArray())
        {
            map.Remove(thing);
            // Other things are removed for good; only cities are put back.
            if (thing.Kind != MapThingKind.BotCity) continue;
            var sector = MapSector.Of(thing.Tile).Area;
            // True if the area is nearer to the western edge of the sector, in which case the city
            // goes to the land east of it. In a sector from 0 to 99, an area from 10 to 50 leaves
            // 10 tiles in the west and 49 in the east, so the city lands between 51 and 99.
            // Without a free tile there, Value throws.
            bool isWest = area.MinX - sector.MinX < sector.MaxX - area.MaxX;
            map.Add(thing, map.RandomFreeTile(isWest ? sector with { MinX = area.MaxX + 1 } : sector with { MaxX = area.MinX - 1 })!.Value);
        }
    }

    protected Task Research(params Shr.AllianceBuildingType[] types) => Change(_ =>
    {
        var powers = Server.Get<AlliancePowerBook>();
        // Cuts the prefix off the enum's name, so AllianceBuildingType_CITADEL becomes
        // DP_AB_CITADEL_1.
        foreach (var type in types) powers.Edit(Alliance, $"DP_AB_{type.ToString()["AllianceBuildingType_".Length..]}_1").Level = 1;
    });

    protected Task Give(long player, int spears) => Change(world =>
        world.Table<TroopRow>().Add(player, SPEARS.ToString(), new() { Id = SPEARS, Ready = spears }));

    /// <summary>Creates a request for a building at this distance east of the city.</summary>
    protected Req.PlaceAllianceBuilding Footprint(Shr.AllianceBuildingType type, int distance = DISTANCE, int size = 3) => new()
    {
        buildingType = type,
        coordinates = [.. (Home with { X = Home.X + distance }).Square(size).Tiles().Select(tile => tile.ToMessage())],
    };

    protected Task<Resp.AllianceBuildingInfo> PlaceCitadel() =>
        Player.Ask<Resp.AllianceBuildingInfo>("alliance/building/place", Footprint(AllianceBuildingType_CITADEL));

    /// <summary>Places a finished building at this distance east of the city.</summary>
    protected Task<long> Build(Shr.AllianceBuildingType type, int alliance, int distance = DISTANCE, int level = 1) => Server.Run(world =>
    {
        // Skips the request, so neither research nor rank nor territory matters, and the building
        // may belong to any alliance, such as the bots' alliance 1. Points and stock are set to
        // the full values of the level, to match a finished building.
        var (data, definition) = (Server.Get<AllianceBuildingBook>().Level(type, level), Server.Get<AllianceBuildingBook>().Definition(type));
        var building = Server.Get<MapBook>().Add(new()
        {
            Kind = MapThingKind.AllianceBuilding,
            Building = type,
            Level = level,
            Size = definition.sizeX,
            Territory = data.territorySize,
            Site = new()
            {
                AllianceId = alliance,
                State = Shr.AllianceBuildingState.AllianceBuildingState_ACTIVE,
                IsConstructed = true,
                Points = data.constructionPoints,
                Stock = data.resourcesTotal,
                UpdatedAt = world.Now,
            },
        }, Home with { X = Home.X + distance });
        // Comes last because it needs the building that Add returns. The request for placing is
        // not used here, so the refresh has to be called explicitly.
        Server.Get<BuildingNews>().RefreshBonuses(building);
        return building.Id;
    });

    /// <summary>
    /// The site is taken from Edit and not from Get alone, so that the book knows of the change.
    /// </summary>
    protected Task ChangeSite(long building, Action<AllianceSite> change) =>
        Change(_ => change(Server.Get<AllianceBuildingBook>().Edit(Server.Get<AllianceBuildingBook>().Get(building))));

    protected static Task<Resp.AllianceBuildingInfo> Info(PlainPlayer player, long building) =>
        player.Ask<Resp.AllianceBuildingInfo>("alliance/building/info", new Req.Placeable { id = building });

    /// <summary>
    /// The default of 100 is a tenth of what each player owns, so several marches can be out at
    /// once.
    /// </summary>
    protected static Req.March Order(Shr.MarchType type, long building, int spears = 100) => new()
    {
        targetType = Shr.TargetType.TargetType_ALLIANCE_BUILDING,
        targetObjectId = building,
        marchType = type,
        army = new() { troops = [new() { troopId = SPEARS, amount = spears }] },
    };

    protected static Task<Resp.ExtendedMarch> Send(PlainPlayer player, Shr.MarchType type, long building, int spears = 100) =>
        player.Ask<Resp.ExtendedMarch>("march/send", Order(type, building, spears));
}
