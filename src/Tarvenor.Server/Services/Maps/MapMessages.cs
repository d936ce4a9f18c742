/*
 * Turns map objects, cities and marches into the response objects that clients receive. `Viewport`
 * handles a whole area: it gathers players' cities and marches first, then passes each object in
 * the area to the converter for its kind. `FarmingGround` also serves requests for a single
 * object. The class keeps no state of its own: occupiers, bot details and the throne's war times
 * are looked up on each call, so a message reflects the world at that moment.
 */
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Thrones;

namespace Tarvenor.Server.Services.Maps;

/// <summary>Converts objects on the map to messages.</summary>
sealed class MapMessages(
    MapBook map, CityBook cities, BotRoster bots, Wildlife wildlife, MarchBook marches, MarchMessages marchMessages, GuardianMessages people,
    BotGarrisons botGarrisons, AllianceBuildingMessages buildings, ThroneWar war)
{
    /// <summary>The response repeats the requested area, by which the client identifies it.</summary>
    public Resp.Viewport Viewport(long viewer, Req.MapViewport request, TileArea area)
    {
        // Players' cities are not map things, so they come from their own table, matched by their
        // tile alone and only once placed. Bots' cities are map things and join the same list in
        // the loop below.
        var viewport = new Resp.Viewport
        {
            viewport = request,
            mapCities = [.. map.CitiesIn(area).Select(city => cities.Message(city.Owner))],
            marches = [.. marches.Crossing(area).Where(march => !IsIndoors(march)).Select(march => marchMessages.Message(march, viewer))],
        };
        // This call brings the sectors under the area up to date before reading them. It also
        // returns objects outside the area whose territory reaches into it: one at x = 110 with a
        // territory of 5 is included in a view that ends at x = 107.
        foreach (var thing in map.ThingsIn(area))
        {
            // A new kind needs its own case here, because an object without one is left out of the
            // answer without an error.
            switch (thing.Kind)
            {
                case MapThingKind.Monster: viewport.monsters.Add(Monster(thing)); break;
                case MapThingKind.FarmingGround: viewport.farmingGrounds.Add(FarmingGround(thing)); break;
                case MapThingKind.Dungeon: viewport.dungeons.Add(Dungeon(thing)); break;
                case MapThingKind.BotCity: viewport.mapCities.Add(BotCity(thing)); break;
                case MapThingKind.AllianceBuilding: viewport.allianceBuildings.Add(buildings.OnMap(thing)); break;
                case MapThingKind.Throne: viewport.throneWarsLocations.Add(Throne(thing)); break;
            }
        }
        return viewport;
    }

    /// <summary>True for marches that are hidden in a building or a city, such as guards and builders. Rallies that are still waiting are visible.</summary>
    static bool IsIndoors(MarchRow march) =>
        march is { Stage: MarchStage.AtTarget, Type: Shr.MarchType.MarchType_REINFORCEMENT }        // also that of a bot, whose stay has an end
        || march is { Stage: MarchStage.AtTarget or MarchStage.Following, ArrivalAt: -1 } && march.Type is not Shr.MarchType.MarchType_RALLY_ATTACK;

    /// <summary>While a march gathers, this is the amount at its arrival, because clients calculate the remaining amount themselves.</summary>
    public Resp.MapFarmingGround FarmingGround(MapThingRow ground)
    {
        var message = new Resp.MapFarmingGround
        {
            id = ground.Id,
            coordinates = ground.Tile.ToMessage(),
            resource = ground.Resource,
            level = ground.Level,
            amountMax = wildlife.FullAmount(ground.Resource, ground.Level),
            currentAmount = ground.Amount,
            expiresAt = ground.ExpiresAt,
            requiredGuardianId = ground.Type,
        };
        // Without a gathering march the occupier fields stay unset.
        if (marches.OccupierOf(ground.Id) is not { } occupier) return message;
        message.occupier = people.Info(occupier.Owner);
        message.occupiedSince = occupier.StartAt;
        message.occupiedUntil = occupier.ArrivalAt;
        // Halves go to the even number, so 2.5 becomes 2 and 3.5 becomes 4, and a speed of 0.5 or
        // less is sent as 0.
        message.gatherPerSecond = (int)Math.Round(occupier.GatheringSpeed);
        message.occupierMarchId = occupier.Id;
        return message;
    }

    /// <summary>
    /// Dead monsters are sent too. One that becomes a shrine keeps its row until `ExpiresAt`, when
    /// the sector's renewal puts the shrine on the same tile.
    /// </summary>
    public static Resp.MapMonster Monster(MapThingRow monster) => new()
    {
        id = monster.Id,
        coordinates = monster.Tile.ToMessage(),
        monsterIdentifier = monster.Type,
        level = monster.Level,
        evolution = monster.Evolution,
        healthPercentage = monster.Health,
        becomesShrine = monster.BecomesShrine,
        expiresAt = monster.ExpiresAt,
    };

    static Resp.MapDungeon Dungeon(MapThingRow dungeon) => new()
    {
        id = dungeon.Id,
        coordinates = dungeon.Tile.ToMessage(),
        level = dungeon.Level,
        expiresAt = dungeon.ExpiresAt,
        lastApostate = DungeonRules.HasOneApostateLeft(dungeon),
    };

    /// <summary>
    /// The location and battleground rectangles come from the row, the latter being the footprint
    /// grown by `Territory`. The dead zone is the fixed clearing in which `MapStore` lets nothing
    /// be placed.
    /// </summary>
    Resp.MapThroneWarsLocation Throne(MapThingRow throne) => new()
    {
        id = throne.Id,
        locationId = throne.Type,
        locationLowerLeftCoordinate = throne.Footprint.LowerLeft.ToMessage(),
        locationUpperRightCoordinate = throne.Footprint.UpperRight.ToMessage(),
        deadzoneLowerLeftCoordinate = MapStore.ThroneClearing.LowerLeft.ToMessage(),
        deadzoneUpperRightCoordinate = MapStore.ThroneClearing.UpperRight.ToMessage(),
        battlegroundLowerLeftCoordinate = throne.Reach.LowerLeft.ToMessage(),
        battlegroundUpperRightCoordinate = throne.Reach.UpperRight.ToMessage(),
        alliance = bots.Alliance(war.State.HolderId),
        warStartsAt = war.State.WarStartsAt,
        warEndsAt = war.State.WarEndsAt,
    };

    /// <summary>
    /// The row's `Bot` must be in the roster, since the result of the look-up is not checked. The
    /// city's `id` is that of the map object, while `playerId` is the one from the bot's info.
    /// </summary>
    Resp.MapCity BotCity(MapThingRow city)
    {
        var info = bots.Info(bots.Find(city.Bot)!);
        return new()
        {
            city = new() { id = city.Id, name = info.name, power = info.power, burningUntil = botGarrisons.BurningUntil(city.Bot) },
            coordinates = city.Tile.ToMessage(),
            palaceLevel = info.palaceLevel,
            playerId = info.id,
            playerInfo = info,
        };
    }
}
