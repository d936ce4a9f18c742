using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Buildings;

namespace Tarvenor.Server.Services.Queues;

/// <summary>The builders of all players: one permanent builder, and one that can be hired for a time.</summary>
sealed class QueueBook(World world) : IPlayerPart
{
    const string JOB = "queue";
    const long PERMANENT = 1;
    /// <summary>Clients only start a task if the hired builder stays longer than it takes, so a time that fits exactly would be wasted.</summary>
    const int GRACE_SECONDS = 10;

    /// <summary>Returns the queue for a task of this length: the requested one if possible, else the permanent one, else the one that ends first.</summary>
    public long? Free(long player, long wished, long seconds)
    {
        var busy = world.Table<BuildingRow>().Of(player).Where(b => b.DoneAt > 0).Select(b => b.Queue).ToHashSet();
        var free = world.Table<QueueRow>().Of(player).Where(q => !busy.Contains(q.Id) && (q.ActiveUntil == 0 || q.ActiveUntil > world.Now + seconds)).ToList();
        return (free.Find(q => q.Id == wished) ?? free.MinBy(q => q.ActiveUntil))?.Id;
    }

    /// <summary>Hires the second builder, or extends his time.</summary>
    public void Extend(long player, long seconds, PushQueue push)
    {
        var table = world.Table<QueueRow>();
        var row = table.Of(player).FirstOrDefault(q => q.ActiveUntil > world.Now);
        if (row == null)
        {
            long id = world.NextId();
            row = table.Add(player, id, new() { Id = id, ActiveUntil = world.Now });
        }
        table.Edit(row).ActiveUntil += seconds + GRACE_SECONDS;
        push.Save(player, Message(row));
        world.Unplan(JOB, player, row.Key);
        world.Plan(row.ActiveUntil, JOB, player, row.Key);
    }

    /// <summary>Dismisses the hired builder now. A task that he has started continues.</summary>
    public void DismissBought(long player, PushQueue push)
    {
        foreach (var row in world.Table<QueueRow>().Of(player).Where(q => q.ActiveUntil > 0).ToArray())
        {
            world.Unplan(JOB, player, row.Key);
            world.Table<QueueRow>().Remove(row);
            push.Delete(player, Message(row));
        }
    }

    [Job(JOB)]
    void End(JobRow job, PushQueue push)
    {
        if (world.Table<QueueRow>().Get(job.Player, job.Target) is not { } row || row.ActiveUntil > world.Now) return;
        world.Table<QueueRow>().Remove(row);
        push.Delete(job.Player, Message(row));
    }

    public void Begin(long player) => world.Table<QueueRow>().Add(player, PERMANENT, new() { Id = PERMANENT });

    public void Tell(long player, Resp.DynamicStartupData state) => state.taskQueues = [.. world.Table<QueueRow>().Of(player).Select(Message)];

    static Resp.TaskQueue Message(QueueRow row) =>
        new() { id = row.Id, queueType = Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE, activeUntil = row.ActiveUntil };
}
