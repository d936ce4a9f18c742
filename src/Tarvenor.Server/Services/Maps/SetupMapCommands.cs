/*
 * Developer requests become objects on the map in three steps: `Wildlife` creates one with default
 * values, the command overrides those that the request sets, and `Place` puts it on the requested
 * tile. Refusals come before `map.Add`, so a refused request adds nothing to the map.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Maps;

/// <summary>Developer commands that place a monster or a farming ground on a free tile. These objects are not replaced when they disappear.</summary>
[DeveloperCommands("game/api/setupmap")]
sealed class SetupMapCommands(World world, MapBook map, Wildlife wildlife)
{
    const long LONGEST_LIFETIME = 365 * DAY;

    /// <summary>An evolution or lifetime of 0 selects the default.</summary>
    [Method("placemonster")]
    Answer PlaceMonster(Req.Monster request)
    {
        // Needed because `Wildlife.Monster` stores the type without checking it.
        if (!GuardianTable.All.Any(kind => kind.Id == request.identifier)) throw Refusal.UnknownId();
        bool isInRange = request is
        {
            level: >= 1 and <= MapChapter.MONSTER_LEVELS,
            evolution: >= 0 and <= GuardianTable.HIGHEST_EVOLUTION,
            healthPercentage: >= 0 and <= 100,
            lifeTimeInSeconds: >= 0 and <= LONGEST_LIFETIME,
        };
        if (!isInRange) throw Refusal.LimitReached();

        var monster = wildlife.Monster(request.identifier, request.level);
        monster.Health = request.healthPercentage;
        // Otherwise the evolution derived from the level stays: level 10 gives 1 + 9 / 4 = 3,
        // unless the highest evolution is lower.
        if (request.evolution > 0) monster.Evolution = request.evolution;
        if (request.lifeTimeInSeconds > 0) monster.ExpiresAt = world.Now + request.lifeTimeInSeconds;
        return Place(monster, request.coordinates);
    }

    /// <summary>An amount of 0 selects the full amount.</summary>
    [Method("placefarmingground")]
    Answer PlaceFarmingGround(Req.FarmingGround request)
    {
        var ground = wildlife.FarmingGround(request.type, request.level);
        // The full amount is 0 if the definitions have no ground with this resource and level, so
        // this one check covers both values.
        if (ground.Amount == 0) throw Refusal.UnknownId();
        // A request can only lower the amount: if 500 is full, 800 still gives 500.
        if (request.currentAmount > 0) ground.Amount = Math.Min(request.currentAmount, ground.Amount);
        return Place(ground, request.coordinates);
    }

    Answer Place(MapThingRow thing, Shr.Coordinates? coordinates)
    {
        // Throws if the coordinates are missing or outside the world, so `IsFree` is only asked
        // about tiles of the world.
        var tile = Tile.Of(coordinates);
        if (!map.IsFree(tile)) throw Refusal.WrongPlace();
        map.Add(thing, tile);
        return Answer.Ack;
    }
}
