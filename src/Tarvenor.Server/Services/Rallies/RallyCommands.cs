using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.Rallies;

/// Developer commands for rallies.
[DeveloperCommands]
sealed class RallyCommands(BotRallies party, AllianceGate gate)
{
    /// A bot of the player's alliance calls a rally on a dungeon.
    [Method("rally/call")]
    Answer Call(long player, PushQueue push) =>
        party.Call(gate.Own(player).Id, player, RallyWork.Delays[1], push) != null ? Answer.Ack : throw Refusal.WrongState();
}
