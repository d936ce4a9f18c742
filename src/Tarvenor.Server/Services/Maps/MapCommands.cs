using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Cities;

namespace Tarvenor.Server.Services.Maps;

/// <summary>Developer commands that move the player's city and change objects on the map.</summary>
[DeveloperCommands]
sealed class MapCommands(World world, MapBook map, CityBook cities)
{
    [Method("city/teleport")]
    Answer Teleport(long player, Shr.Coordinates request, PushQueue push)
    {
        var tile = Tile.Of(request);
        if (!map.IsFree(tile)) throw Refusal.WrongPlace();
        map.MoveCity(player, tile);
        push.Save(player, cities.Message(player));
        return Answer.Ack;
    }

    [Method("map/expire_coordinates")]
    Answer Expire(Shr.Coordinates request)
    {
        map.Remove(map.ThingAt(Tile.Of(request)) is { ExpiresAt: not 0 } thing ? thing : throw Refusal.UnknownId());
        return Answer.Ack;
    }

    /// <summary>Kills the first living apostate of a dungeon. The dungeon disappears with the last one.</summary>
    [Method("map/kill_apostate")]
    Answer KillApostate(Shr.Coordinates request)
    {
        if (map.ThingAt(Tile.Of(request)) is not { Kind: MapThingKind.Dungeon } dungeon) throw Refusal.UnknownId();
        if (DungeonRules.HasOneApostateLeft(dungeon)) map.Remove(dungeon);
        else map.Edit(dungeon).Apostates.First(apostate => apostate.KilledAt == 0).KilledAt = world.Now;
        return Answer.Ack;
    }
}
