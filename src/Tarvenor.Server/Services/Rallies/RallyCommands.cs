using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Rallies;

/// Developer commands for rallies.
[DeveloperCommands]
sealed class RallyCommands(RallyBook rallies, RallyCourse course, BotRallies party, MarchCourse marches, AllianceGate gate)
{
    /// Starts a bot's rally against a dungeon in the player's alliance.
    [Method("rally/call")]
    Answer Call(long player, PushQueue push) =>
        party.Call(gate.Own(player).Id, player, RallyWork.Delays[1], push) != null ? Answer.Ack : throw Refusal.WrongState();

    /// Lets a bot of the alliance join. Its army arrives immediately.
    [Method("rally/quick_support")]
    Answer QuickSupport(Req.GenericMessage request, PushQueue push)
    {
        var rally = Rally(request, isWaiting: true);
        marches.Hurry(party.Join(rally) ?? throw Refusal.WrongState(), share: 1, push);
        return Answer.Ack;
    }

    /// Ends the rally's waiting time.
    [Method("rally/expire")]
    Answer Expire(Req.GenericMessage request)
    {
        course.Hasten(Rally(request, isWaiting: true));
        return Answer.Ack;
    }

    /// Moves a rally that has set out to its target.
    [Method("rally/speed_up")]
    Answer SpeedUp(Req.GenericMessage request, PushQueue push)
    {
        marches.Hurry(rallies.LeaderOf(Rally(request, isWaiting: false)), share: 1, push);
        return Answer.Ack;
    }

    RallyRow Rally(Req.GenericMessage request, bool isWaiting) =>
        rallies.Find(request.Number("rallyId", most: long.MaxValue)) is { } rally && rallies.IsWaiting(rally) == isWaiting ? rally : throw RallyRefusal.Gone();
}
