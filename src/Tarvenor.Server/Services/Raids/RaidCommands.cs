using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Raids;

/// <summary>Developer commands for the marches of bots.</summary>
[DeveloperCommands]
sealed class RaidCommands(RaidParty party, MapBook map, MarchBook marches)
{
    /// <summary>Sends a bot's march to the player's city, which arrives after the given number of seconds. The type is PLUNDER or ESPIONAGE.</summary>
    [Method("march/attack_me")]
    Answer Attack(long player, Req.GenericMessage request)
    {
        var type = request.fields.Find(field => field.key == "type")?.value switch
        {
            null or "" or "PLUNDER" => Shr.MarchType.MarchType_PLUNDER,
            "ESPIONAGE" => Shr.MarchType.MarchType_ESPIONAGE,
            _ => throw Refusal.UnknownId(),
        };
        party.SetOut(player, type, (int)request.Number("seconds", least: 1, most: DAY));
        return Answer.Ack;
    }

    /// <summary>Places a gathering bot army on the farming ground.</summary>
    [Method("march/occupy")]
    Answer Occupy(Shr.Coordinates request)
    {
        if (map.ThingAt(Tile.Of(request)) is not { Kind: MapThingKind.FarmingGround } ground) throw Refusal.UnknownId();
        if (marches.OccupierOf(ground.Id) != null) throw Refusal.WrongState();
        party.Occupy(ground);
        return Answer.Ack;
    }
}
