using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Research;

/// <summary>Starts and cancels research in the three temples. The level and group in the request are ignored:
/// the next level follows from the stored one.</summary>
[GameService("divinepower")]
sealed class DivinePowerService(ResearchBook research, ResearchWork work)
{
    [Method("activate")]
    Answer Activate(long player, Req.DivinePower request) => Upgrade(player, request);

    /// <summary>Research that is paid in ankhs is finished at once, so it does not need a free temple.</summary>
    [Method("upgrade")]
    Answer Upgrade(long player, Req.DivinePower request)
    {
        var power = research.Find(request.id) ?? throw Refusal.UnknownId();
        if (research.Get(player, power.Id) is { DoneAt: > 0 }) throw Refusal.WrongState();
        int next = research.Level(player, power.Id) + 1;
        if (next > power.Definition.maxLevel) throw Refusal.LimitReached();
        if (!research.IsWithinReach(player, power, next)) throw Refusal.RequirementMissing();

        var level = power.Definition.levels[next - 1];
        if (request.providedAnkhsCost > 0) return research.Message(work.FinishAtOnce(player, power.Id, level, request.providedAnkhsCost));
        if (research.IsBusy(player, power.Temple)) throw Refusal.NoFreeQueue();
        return research.Message(work.Start(player, power.Id, level));
    }

    [Method("cancel")]
    Answer Cancel(long player, Req.DivinePower request)
    {
        var power = research.Find(request.id) ?? throw Refusal.UnknownId();
        if (research.Get(player, power.Id) is not { DoneAt: > 0 } row) throw Refusal.WrongState();
        work.Cancel(row);
        return research.Message(row);
    }
}
