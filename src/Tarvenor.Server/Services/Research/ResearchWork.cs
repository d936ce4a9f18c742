/*
 * Changes research rows and keeps each running one paired with a planned job. Start pays, fills in
 * the row and plans the job. That job, a long enough speed-up and an instant purchase all end in
 * Finish, which raises the level by one. Stop is the shared step that clears the row and its job.
 * Level limits, requirements and a free temple are not checked here, so callers such as
 * DivinePowerService must do it first.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Events;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Server.Services.Research;

/// <summary>Running research: start with payment, end, speed-up and cancellation.</summary>
sealed class ResearchWork(World world, ResearchBook research, ResourceBook resources, ModifierBook modifiers, DeedBook deeds) : IHurriedWork
{
    const string JOB = "research";

    public Req.ItemTargetType TargetType => Req.ItemTargetType.ItemTargetType_DIVINE_POWER_LEVEL_CHANGE;

    public ResearchRow Start(long player, string id, Resp.DivinePowerLevel level)
    {
        var costs = Costs(player, level);
        // Throws if the player cannot pay, so this comes before the row is created or changed.
        resources.Pay(player, costs);
        var row = Edit(player, id);
        // Keeps the amounts after modifiers, so that a refund follows what was paid even if the
        // modifiers change meanwhile.
        row.Paid = costs.ToDictionary(cost => cost.resourceName, cost => cost.amount);
        row.StartedAt = world.Now;
        // Lasts at least one second, even if the modifiers reduce the duration to nothing.
        row.DoneAt = world.Now + Math.Max(1, Seconds(player, level));
        world.Plan(row.DoneAt, JOB, player, id);
        return row;
    }

    /// <param name="offeredAnkhs">The price that was displayed to the player.</param>
    public ResearchRow FinishAtOnce(long player, string id, Resp.DivinePowerLevel level, long offeredAnkhs)
    {
        // Throws if the actual price exceeds the offered one, before the row is touched.
        resources.PayAtOnce(player, Costs(player, level), Seconds(player, level), offeredAnkhs);
        var row = Edit(player, id);
        Finish(row);
        return row;
    }

    public ResearchRow SetLevel(long player, string id, int level)
    {
        var row = Edit(player, id);
        // Without this, research still running would later raise the newly set level by one.
        Stop(row);
        row.Level = level;
        return row;
    }

    /// <summary>Refunds half of the costs.</summary>
    public void Cancel(ResearchRow row)
    {
        // Must precede Stop, which empties Paid. Whole-number division rounds down, so 5 paid
        // returns 2, and 1 returns nothing.
        foreach (var (resource, amount) in row.Paid) resources.Add(row.Owner, resource, amount / 2);
        Stop(row);
    }

    public IEnumerable<string> Targets(long player) => world.Table<ResearchRow>().Of(player).Where(r => r.DoneAt > 0).Select(r => r.Key);

    /// <summary>
    /// Overdue research has 0 left, while a power without running research is refused.
    /// </summary>
    public long Rest(long player, string id) => Math.Max(0, Running(player, id).DoneAt - world.Now);

    public void Hurry(long player, string id, long seconds, PushQueue push)
    {
        var row = world.Table<ResearchRow>().Edit(Running(player, id));
        // With 100 seconds left, 100 or more finish the research now, and 99 leave one second.
        if (seconds >= row.DoneAt - world.Now) Finish(row);
        else
        {
            row.DoneAt -= seconds;
            // The job still has the old end time, so it is replaced by one at the new end.
            world.Unplan(JOB, player, id);
            world.Plan(row.DoneAt, JOB, player, id);
        }
        push.Save(player, research.Message(row));
    }

    [Job(JOB)]
    void Finish(JobRow job, PushQueue push)
    {
        // Does nothing if the definition is gone or the research is no longer running.
        if (research.Find(job.Target) == null || research.Get(job.Player, job.Target) is not { DoneAt: > 0 } row) return;
        Finish(row);
        push.Save(job.Player, research.Message(row));
    }

    void Finish(ResearchRow row)
    {
        Stop(row);
        row.Level++;
        deeds.Research(row.Owner);
    }

    /// <summary>
    /// Leaves Level alone and also accepts a row without running research, as FinishAtOnce and
    /// SetLevel may pass one.
    /// </summary>
    void Stop(ResearchRow row)
    {
        world.Table<ResearchRow>().Edit(row);
        world.Unplan(JOB, row.Owner, row.Key);
        row.StartedAt = 0;
        row.DoneAt = 0;
        row.Paid = [];
    }

    Shr.Cost[] Costs(long player, Resp.DivinePowerLevel level)
    {
        var cheaper = modifiers.Sum(player, ModifierTarget_RESEARCH_COST);
        // Reductions beyond the full cost stop at 0, since paying a negative cost would add
        // resources.
        return [.. level.cost.Select(cost => Price.In(cost.resourceName, Math.Max(0, cheaper.OfWhole(cost.amount))))];
    }

    long Seconds(long player, Resp.DivinePowerLevel level) => modifiers.Sum(player, ModifierTarget_RESEARCH_SPEED).OfDuration(level.duration);

    ResearchRow Running(long player, string id) => research.Get(player, id) is { DoneAt: > 0 } row ? row : throw Refusal.UnknownId();
    /// <summary>
    /// The first research of a power creates its row, with level 0.
    /// </summary>
    ResearchRow Edit(long player, string id) => world.Table<ResearchRow>().Edit(player, id) ?? world.Table<ResearchRow>().Add(player, id, new());
}
