/*
 * Turns the contest rows that `ContestBook` fills into messages, rewards and reports. After a
 * change `Follow` rewards newly reached milestones and sends the row; the job at the end of the
 * contest does so a last time and removes it. In an alliance's contest the total is computed from
 * all members on each call and not stored, so joining or leaving only needs a new message.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Events;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.Services.Rewards;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Contests;

/// <summary>Sends the points in contests to players, and rewards the milestones.</summary>
sealed class ContestPrizes(World world, AllianceBook alliances, BotPopulation bots, RewardBook rewards, ReportBook reports, StaticDataBook definitions)
    : IPlayerPart, IFollowUp, IAlliancePart
{
    /// <summary>The points of all allied bots together, in relation to the last milestone.</summary>
    const double SHARE_OF_BOTS = 0.5;

    /// <summary>Runs before the follow-ups that send resources, because it adds some.</summary>
    public int Rank => 0;

    public void Tell(long player, Resp.DynamicStartupData state) => state.events = [.. world.Table<ContestRow>().Of(player).Select(row => Message(row))];

    public void Follow(long player, PushQueue push)
    {
        foreach (var row in world.Table<ContestRow>().ChangedOf(player).ToArray())
        {
            // Comes before the message, which then contains the new number of milestones.
            RewardMilestones(row, push);
            push.Save(player, Message(row));
        }
    }

    /// <summary>Adds the points of the new alliance's members.</summary>
    public void Welcome(long player, AllianceRow alliance, PushQueue push)
    {
        foreach (var row in world.Table<ContestRow>().Of(player).Where(IsShared).ToArray())
            push.Save(player, Message(row, Resp.GameEventUpdateNotificationSource.JOIN_ALLIANCE));
    }

    /// <summary>Leaves only the player's own points.</summary>
    public void Leave(long person, AllianceRow alliance, PushQueue push)
    {
        foreach (var row in world.Table<ContestRow>().Of(person).Where(IsShared))
        {
            // `Message` would still count the allies while the player is a member, so the total is
            // overwritten. The row itself stays and keeps its rewarded milestones.
            var message = Message(row);
            message.achievedPoints = row.Points;
            push.Save(person, message);
        }
    }

    /// <summary>Points of other members may have reached another milestone since the player's last action.</summary>
    [Job(ContestBook.END_JOB)]
    void End(JobRow job, PushQueue push)
    {
        if (world.Table<ContestRow>().Get(job.Player, job.Target) is not { } row) return;
        // The row must still be in the table here, because `Points` looks up each player's share
        // there, including the owner's.
        RewardMilestones(row, push);
        world.Table<ContestRow>().Remove(row);
        push.Delete(job.Player, Message(row));
    }

    /// <summary>
    /// `row.Milestones` is both the number of rewarded milestones and the index of the next one, so
    /// none is rewarded twice. With milestones at 100, 300 and 1000, one already rewarded and 350
    /// points, the loop gives the second and stops at the third.
    /// </summary>
    void RewardMilestones(ContestRow row, PushQueue push)
    {
        var milestones = Milestones(row);
        long points = Points(row);
        while (row.Milestones < milestones.Count && milestones[row.Milestones].requiredPoints <= points)
        {
            var milestone = milestones[row.Milestones++];
            rewards.Give(row.Owner, milestone.rewards, push);
            // The index was raised above, so the first milestone is reported as 1. The start hour
            // is what remains of the start time after whole days.
            reports.Add(row.Owner, OtherDrafts.GameEvent(new()
            {
                eventId = row.EventId,
                startHour = (int)(row.StartAt % DAY / HOUR),
                accomplishedMilestoneIndex = row.Milestones,
                points = points,
                type = row.Type,
                scheduleType = row.Schedule,
                rewards = milestone.rewards,
            }), push);
        }
    }

    static bool IsShared(ContestRow row) => row.Type == Resp.GameEventType.GameEventType_ALLIANCE;

    /// <summary>
    /// The definition is found by the stored event id, so a player whose palace has grown keeps the
    /// milestones of the first bracket. It must exist as long as the row does.
    /// </summary>
    List<Resp.GameEventMilestone> Milestones(ContestRow row) => definitions.Data.events.Find(data => data.id == row.EventId)!.milestones;

    /// <summary>Returns the player's points, or those of all members in an alliance's contest.</summary>
    long Points(ContestRow row)
    {
        // Without an alliance, a shared contest counts like a personal one.
        if (!IsShared(row) || alliances.MemberOf(row.Owner) is not { } member) return row.Points;
        var allies = alliances.MembersOf(member.AllianceId);
        // The share is divided by all members, not only by bots. If the last milestone needs
        // 10,000 points and there are 20 members, this gives 250, and 750 is passed on as a bot's
        // highest score.
        long most = (long)(Milestones(row)[^1].requiredPoints * SHARE_OF_BOTS / allies.Count);
        // Allies are matched by the row's key, which contains type, schedule and start but no
        // bracket, so members of different brackets add to the same total. A player who has no
        // such row counts as 0.
        return allies.Sum(ally => bots.Find(ally.Owner) is { } bot
            ? BotScores.Of(bot, row.StartAt, row.EndAt, 3 * most, world.Now)         // the average is a third of the highest score
            : world.Table<ContestRow>().Get(ally.Owner, row.Key)?.Points ?? 0);
    }

    Resp.GameEvent Message(ContestRow row, Resp.GameEventUpdateNotificationSource source = Resp.GameEventUpdateNotificationSource.DEFAULT) => new()
    {
        id = row.Id,
        eventId = row.EventId,
        currentMilestone = row.Milestones,
        achievedPoints = Points(row),
        startTime = row.StartAt,
        endTime = row.EndAt,
        type = row.Type,
        scheduleType = row.Schedule,
        bracket = row.Bracket,
        lastUpdateSource = source,
    };
}
