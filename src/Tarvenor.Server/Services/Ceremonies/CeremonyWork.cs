/*
 * Moves ceremonies between their states and keeps the planned job in step with them. Enter is the
 * common way into a state: it clears the times and drops the job, and Start then sets new ones. A
 * running ceremony becomes claimable through the job or through a Hurry that covers the remaining
 * time. Callers check whether a change is allowed, since Start, Cancel and Claim do not look at
 * the current state.
 */
using System.Globalization;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.Services.Stats;
using static Tarvenor.Proto.Response.CeremonyStatus;

namespace Tarvenor.Server.Services.Ceremonies;

/// <summary>Changes the state of a ceremony: open, running, claimable, claimed.</summary>
sealed class CeremonyWork(World world, ResourceBook resources, StatBook stats) : IHurriedWork
{
    const string JOB = "ceremony";

    public Req.ItemTargetType TargetType => Req.ItemTargetType.ItemTargetType_WORSHIP_PRODUCTION;

    public void Start(CeremonyRow ceremony)
    {
        // Enter must come first, because it sets both times to 0.
        Enter(ceremony, CeremonyStatus_RUNNING);
        ceremony.StartedAt = world.Now;
        EndAt(ceremony, world.Now + ceremony.Seconds);
    }

    public void Cancel(CeremonyRow ceremony) => Enter(ceremony, CeremonyStatus_OPEN);

    /// <summary>
    /// Also serves ceremonies that never ran, such as those paid in ankhs; dropping the job in
    /// Enter ends the timer of a running one.
    /// </summary>
    public void Claim(CeremonyRow ceremony)
    {
        Enter(ceremony, CeremonyStatus_CLAIMED);
        resources.Add(ceremony.Owner, Shr.ResourceName.ResourceName_WORSHIP, ceremony.Worship);
        stats.Add(ceremony.Owner, "CEREMONIES_CLAIMED");
    }

    public IEnumerable<string> Targets(long player) =>
        world.Table<CeremonyRow>().Of(player).Where(c => c.Status == CeremonyStatus_RUNNING).Select(c => $"{c.Id}");

    public long Rest(long player, string id) => Math.Max(0, Running(player, id).DoneAt - world.Now);

    public void Hurry(long player, string id, long seconds, PushQueue push)
    {
        var ceremony = Running(player, id);
        // With 50 seconds left, 60 seconds make the ceremony claimable at once, while 20 move its
        // end to 30 seconds from now.
        if (seconds >= ceremony.DoneAt - world.Now) Enter(ceremony, CeremonyStatus_CLAIMABLE);
        else EndAt(ceremony, ceremony.DoneAt - seconds);
        push.Save(player, ceremony.ToMessage());
    }

    [Job(JOB)]
    void Finish(JobRow job, PushQueue push)
    {
        // A ceremony that was removed or has left the running state is ignored.
        if (world.Table<CeremonyRow>().Get(job.Player, job.Target) is not { Status: CeremonyStatus_RUNNING } ceremony) return;
        Enter(ceremony, CeremonyStatus_CLAIMABLE);
        push.Save(job.Player, ceremony.ToMessage());
    }

    /// <summary>
    /// Only running ceremonies have times, so a claimable one has DoneAt 0 and no longer counts as
    /// waiting for its end.
    /// </summary>
    void Enter(CeremonyRow ceremony, Resp.CeremonyStatus status)
    {
        world.Table<CeremonyRow>().Edit(ceremony).Status = status;
        ceremony.StartedAt = 0;
        ceremony.DoneAt = 0;
        world.Unplan(JOB, ceremony.Owner, ceremony.Key);
    }

    void EndAt(CeremonyRow ceremony, long time)
    {
        world.Table<CeremonyRow>().Edit(ceremony).DoneAt = time;
        // The earlier job is dropped before the new one is planned, so the ceremony keeps one job
        // at its current end.
        world.Unplan(JOB, ceremony.Owner, ceremony.Key);
        world.Plan(time, JOB, ceremony.Owner, ceremony.Key);
    }

    /// <summary>
    /// Accepts an id of plain digits only, and refuses a ceremony that is not running in the same
    /// way as an unknown one.
    /// </summary>
    CeremonyRow Running(long player, string id) =>
        long.TryParse(id, NumberStyles.None, CultureInfo.InvariantCulture, out long number)
        && world.Table<CeremonyRow>().Get(player, number) is { Status: CeremonyStatus_RUNNING } ceremony
            ? ceremony
            : throw Refusal.UnknownId();
}
