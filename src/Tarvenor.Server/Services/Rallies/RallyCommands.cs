using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>Developer commands for rallies.</summary>
[DeveloperCommands]
sealed class RallyCommands(RallyBook rallies, RallyCourse course, BotRallies party, MarchCourse marches, AllianceGate gate)
{
    /// <summary>Starts a bot's rally against a dungeon in the player's alliance.</summary>
    [Method("rally/call")]
    Answer Call(long player, PushQueue push) =>
        party.Call(gate.Own(player).Id, player, RallyWork.Delays[1], push) != null ? Answer.Ack : throw Refusal.WrongState();

    /// <summary>Lets a bot of the alliance join. Its army arrives immediately.</summary>
    [Method("rally/quick_support")]
    Answer QuickSupport(Req.GenericMessage request, PushQueue push)
    {
        var rally = Rally(request, isWaiting: true);
        marches.Hurry(party.Join(rally) ?? throw Refusal.WrongState(), share: 1, push);
        return Answer.Ack;
    }

    /// <summary>Ends the rally's waiting time.</summary>
    [Method("rally/expire")]
    Answer Expire(Req.GenericMessage request)
    {
        course.Hasten(Rally(request, isWaiting: true));
        return Answer.Ack;
    }

    /// <summary>Moves a rally that has set out to its target.</summary>
    [Method("rally/speed_up")]
    Answer SpeedUp(Req.GenericMessage request, PushQueue push)
    {
        marches.Hurry(rallies.LeaderOf(Rally(request, isWaiting: false)), share: 1, push);
        return Answer.Ack;
    }

    RallyRow Rally(Req.GenericMessage request, bool isWaiting) =>
        rallies.Find(request.Number("rallyId", most: long.MaxValue)) is { } rally && rallies.IsWaiting(rally) == isWaiting ? rally : throw RallyRefusal.Gone();
}
