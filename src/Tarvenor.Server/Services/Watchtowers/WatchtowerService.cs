using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Stats;
using static Tarvenor.Proto.Shared.PlaceableType;

namespace Tarvenor.Server.Services.Watchtowers;

/// Proposes the nearest targets of one kind, the closest first.
[GameService("watchtower")]
sealed class WatchtowerService(MapBook map, CityBook cities, StatBook stats, Propositions propositions)
{
    const int FEWEST = 10, MOST = 40;

    /// In tiles. Looking farther costs time, so it is done only where too little is near.
    static readonly int[] s_distances = [30, 60, 120];

    /// Nothing but an acknowledgement if there is no target: clients read an answer without targets the same way.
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

    IEnumerable<Resp.Proposition> Find(long player, Shr.PlaceableType type, TileArea area)
    {
        var things = map.ThingsIn(area);
        double highest = stats.Value(player, StatNames.HIGHEST_MONSTER_LEVEL_KILLED);
        return type switch
        {
            PlaceableType_MONSTER => things
                .Where(thing => thing is { Kind: MapThingKind.Monster, Health: > 0 } && Math.Abs(thing.Level - highest) <= 1).Select(Propositions.Monster),
            // STAND-IN(alliances): the resource buildings of the player's alliance belong among the farming grounds.
            PlaceableType_FARMINGGROUND => things.Where(thing => thing.Kind == MapThingKind.FarmingGround).Select(propositions.FarmingGround),
            PlaceableType_DUNGEON => things.Where(thing => thing.Kind == MapThingKind.Dungeon).Select(Propositions.Dungeon),
            PlaceableType_CITY => things.Where(thing => thing.Kind == MapThingKind.BotCity).Select(propositions.BotCity)
                .Concat(map.CitiesIn(area).Where(city => city.Owner != player).Select(propositions.City)),
            _ => throw Refusal.UnknownId(),
        };
    }
}
