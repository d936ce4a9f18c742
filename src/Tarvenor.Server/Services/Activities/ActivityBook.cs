/*
 * Derives the progress in daily tasks from running statistics: a row keeps their values from the
 * start of the day, and today's count is the current value minus that. Begin stores the first
 * snapshot and plans a job for midnight, which takes a new snapshot, clears the claims and plans
 * its successor. Follow pushes the tasks whose statistics have changed, while DailyService asks
 * for points and records claims.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Stats;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Activities;

/// <summary>Counts the actions of each day from the statistics, which have the same names as the tasks.</summary>
sealed class ActivityBook(World world, StatBook stats, Sessions sessions, StaticDataBook definitions) : IPlayerPart, IFollowUp
{
    const string JOB = "activity_day";

    List<Resp.DailyPlayerActivityTypeData> Tasks => definitions.Data.dailyPlayerActivityTypes;

    /// <summary>Runs after the follow-ups that update the statistics.</summary>
    public int Rank => 6;

    public int Points(long player) => Tasks.Sum(task => DailyTaskPoints.Of(Today(player, task.activityType), task));
    public bool IsClaimed(long player, int tier) => Row(player).Claims.ContainsKey(tier);

    public Resp.DailyPlayerActivityMilestone Claim(long player, int tier)
    {
        // Add throws if the tier is already there, so callers must ask IsClaimed first.
        world.Table<ActivityRow>().Edit(Row(player)).Claims.Add(tier, world.Now);
        return Tier(tier, world.Now);
    }

    public void Begin(long player)
    {
        world.Table<ActivityRow>().Add(player, "", new() { Morning = Count(player) });
        PlanMidnight(player);
    }

    public void Tell(long player, Resp.DynamicStartupData state) => state.dailyPlayerActivityDynamicData = Message(player);

    /// <summary>Only the first login of the day counts.</summary>
    public void NoteLogin(long player)
    {
        if (Today(player, StatNames.LOGIN) == 0) stats.Add(player, StatNames.LOGIN);
    }

    public void Follow(long player, PushQueue push)
    {
        foreach (var stat in world.Table<StatRow>().ChangedOf(player))
            if (Tasks.Exists(task => task.activityType == stat.Key)) push.Save(player, Activity(player, stat.Key));
    }

    /// <summary>A player who is online at midnight does not have to log in again for the new day.</summary>
    [Job(JOB)]
    void BeginDay(JobRow job, PushQueue push)
    {
        var row = world.Table<ActivityRow>().Edit(Row(job.Player));
        (row.Morning, row.Claims) = (Count(job.Player), []);
        PlanMidnight(job.Player);
        // Must follow the new snapshot: the login then lifts the statistic above its morning value
        // and counts for the new day. Counted earlier, it would be part of the snapshot and
        // today's value would stay 0.
        if (sessions.ConnectionOf(job.Player) != null) NoteLogin(job.Player);
        push.Save(job.Player, Message(job.Player));
    }

    void PlanMidnight(long player) => world.Plan(world.NextMidnight, JOB, player, "");

    Resp.DailyPlayerActivityDynamicData Message(long player) => new()
    {
        dailyPlayerActivities = [.. Tasks.Select(task => Activity(player, task.activityType))],
        dailyPlayerActivityMilestones = [.. Row(player).Claims.Select(claim => Tier(claim.Key, claim.Value))],
        nextDailyActivityResetAt = world.NextMidnight,
    };

    /// <summary>
    /// The id is the one-based position in the task list, so it shifts if the list is reordered.
    /// </summary>
    Resp.DailyPlayerActivity Activity(long player, string type) =>
        new() { id = 1 + Tasks.FindIndex(task => task.activityType == type), activityType = type, value = Today(player, type) };

    static Resp.DailyPlayerActivityMilestone Tier(int tier, long claimedAt) => new() { id = tier, milestone = tier, claimedAt = claimedAt };

    Dictionary<string, double> Count(long player) => Tasks.ToDictionary(task => task.activityType, task => stats.Value(player, task.activityType));
    /// <summary>
    /// A total of 57 with 50 in the morning gives 7. A task that the snapshot lacks starts from 0,
    /// so its whole total counts as today's. The cast drops fractions.
    /// </summary>
    long Today(long player, string type) => (long)(stats.Value(player, type) - Row(player).Morning.GetValueOrDefault(type));

    /// <summary>Players of very old worlds may not have a row.</summary>
    ActivityRow Row(long player)
    {
        // Begin takes the current statistics as the morning's, so counts start at 0, and also
        // plans the midnight job. It must not call Row itself, or the two would recurse.
        if (world.Table<ActivityRow>().Get(player) == null) Begin(player);
        return world.Table<ActivityRow>().Get(player)!;
    }
}
