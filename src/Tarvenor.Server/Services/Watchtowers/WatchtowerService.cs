using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Stats;
using static Tarvenor.Proto.Shared.PlaceableType;

namespace Tarvenor.Server.Services.Watchtowers;

/// <summary>Returns the nearest targets of one kind, sorted by distance.</summary>
[GameService("watchtower")]
sealed class WatchtowerService(
    MapBook map, CityBook cities, StatBook stats, Propositions propositions, AllianceBuildingBook buildings, AllianceBook alliances)
{
    const int FEWEST = 10, MOST = 40;

    /// <summary>In tiles. The search radius is only increased if there are too few targets, because larger areas take longer.</summary>
    static readonly int[] s_distances = [30, 60, 120];

    /// <summary>Returns a plain acknowledgement if there is no target, which clients treat like a response without targets.</summary>
    [Method("hunt")]
    Answer Hunt(long player, Req.Proposition request)
    {
        var home = cities.Get(player).Tile;
        Resp.Proposition[] found = [];
        foreach (int distance in s_distances)
        {
            found = [.. Find(player, request.placeableType, home.Around(distance))
                .Where(target => Tile.Of(target.coordinates).DistanceTo(home) <= distance)
                .OrderBy(target => Tile.Of(target.coordinates).DistanceTo(home)).Take(MOST)];
            if (found.Length >= FEWEST) break;
        }
        return found.Length > 0 ? new Resp.Propositions { results = [.. found] } : Answer.Ack;
    }

    /// <summary>True for a resource building of the player's alliance in which members can gather.</summary>
    bool IsFarmed(long player, MapThingRow thing) => thing.Kind == MapThingKind.AllianceBuilding && alliances.MemberOf(player) is { } member
        && BuildingActions.For(buildings.Get(thing.Id), member.AllianceId).Contains(Shr.AllianceBuildingAction.AllianceBuildingAction_FARM);

    IEnumerable<Resp.Proposition> Find(long player, Shr.PlaceableType type, TileArea area)
    {
        var things = map.ThingsIn(area);
        double highest = stats.Value(player, StatNames.HIGHEST_MONSTER_LEVEL_KILLED);
        return type switch
        {
            PlaceableType_MONSTER => things
                .Where(thing => thing is { Kind: MapThingKind.Monster, Health: > 0 } && Math.Abs(thing.Level - highest) <= 1).Select(Propositions.Monster),
            PlaceableType_FARMINGGROUND => things.Where(thing => thing.Kind == MapThingKind.FarmingGround).Select(propositions.FarmingGround)
                .Concat(things.Where(thing => IsFarmed(player, thing)).Select(propositions.ResourceBuilding)),
            PlaceableType_DUNGEON => things.Where(thing => thing.Kind == MapThingKind.Dungeon).Select(Propositions.Dungeon),
            PlaceableType_CITY => things.Where(thing => thing.Kind == MapThingKind.BotCity).Select(propositions.BotCity)
                .Concat(map.CitiesIn(area).Where(city => city.Owner != player).Select(propositions.City)),
            _ => throw Refusal.UnknownId(),
        };
    }
}
