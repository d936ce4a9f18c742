using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Developer;

namespace Tarvenor.Server.Services.Raids;

/// Developer command for attacks by bots.
[DeveloperCommands]
sealed class RaidCommands(RaidParty party)
{
    const int DAY = 86_400;

    /// A bot's march reaches the player's city after so many seconds. Its type is PLUNDER or ESPIONAGE.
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
}
