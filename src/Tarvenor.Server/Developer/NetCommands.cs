using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Developer;

/// <summary>Developer commands that cause network failures, to test how a client handles them.</summary>
[DeveloperCommands]
sealed class NetCommands(Sessions sessions, PlannedFaults faults)
{
    /// <summary>"status" is an HTTP error status, 200 for a refusal, or 0 for no answer at all.</summary>
    [Method("net/fail")]
    Answer Fail(long player, Req.GenericMessage request)
    {
        int status = (int)request.Number("status", most: 599);
        if (status is not (PlannedFaults.HANG or PlannedFaults.REFUSE or >= 400)) throw Refusal.LimitReached();
        faults.Plan(player, $"{request.Text("service")}/{request.Text("method")}", status, (int)request.Number("times"));
        return Answer.Ack;
    }

    [Method("net/session_close")]
    Answer CloseSession(long player)
    {
        sessions.Close(player);
        return Answer.Ack;
    }

    [Method("net/push_gap")]
    Answer SkipPush(long player)
    {
        Connection(player).SkipCounter();
        return Answer.Ack;
    }

    [Method("net/push_drop")]
    Answer DropSocket(long player)
    {
        Connection(player).Cut();
        return Answer.Ack;
    }

    PushConnection Connection(long player) => sessions.ConnectionOf(player) ?? throw Refusal.WrongState();
}
