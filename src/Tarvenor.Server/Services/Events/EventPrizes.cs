/*
 * Pays out scheduled events in two ways. Follow goes through a player's changed scores, pays the
 * milestones they have reached and sends the new standings. EventCalendar calls RewardStage and
 * RewardRun from its jobs when a stage or run ends, and both pay by rank through RewardRanks.
 * Either way the prize passes through Give, which hands out the rewards and adds a report.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.Services.Rewards;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Events;

/// <summary>Rewards milestones as soon as they are reached, and ranks at the end of a stage or run.</summary>
sealed class EventPrizes(World world, EventBook events, EventBoards boards, EventMessages messages, RewardBook rewards, ReportBook reports,
    StaticDataBook definitions) : IFollowUp
{
    /// <summary>Runs before the follow-ups that send resources, because it adds some.</summary>
    public int Rank => 0;

    public void Follow(long player, PushQueue push)
    {
        foreach (var score in world.Table<EventScoreRow>().ChangedOf(player).ToArray())
        {
            var run = events.Find(long.Parse(score.Key))!;
            // Stages that have already ended are included, so points stored just before the end
            // still earn their milestones. Only the running stage's standing is sent.
            foreach (var stage in run.Stages.Where(stage => score.Stages.ContainsKey(stage.Id)))
            {
                RewardMilestones(score, run, stage, push);
                if (stage == run.StageAt(world.Now)) push.Save(player, messages.Standing(player, run, stage));
            }
            push.Save(player, messages.Standing(player, run));
        }
    }

    public void RewardStage(EventRunRow run, EventStage stage, PushQueue push) =>
        RewardRanks(run, stage, league => events.Definition(stage).leagues[league - 1].ranks, push);

    public void RewardRun(EventRunRow run, PushQueue push)
    {
        var definition = definitions.Data.scheduledEvents.Find(data => data.eventId == run.EventId)!;
        RewardRanks(run, stage: null, league => definition.leagues[league - 1].ranks, push);
    }

    void RewardMilestones(EventScoreRow score, EventRunRow run, EventStage stage, PushQueue push)
    {
        var milestones = events.Definition(stage).leagues[score.League - 1].milestones;
        var reached = score.Stages[stage.Id];
        // The counter is the index of the next unpaid milestone, so the list must be sorted by
        // needed points. With 100, 300 and 600 needed and 350 reached, two are paid and the
        // counter stays at 2, so a later call starts at 600 and pays nothing twice.
        while (reached.Milestones < milestones.Count && milestones[reached.Milestones].neededPoints <= reached.Points)
        {
            var milestone = milestones[reached.Milestones++];
            Give(score, run, new()
            {
                stageId = stage.StageId,
                accomplishedMilestoneIndex = milestone.milestone,
                points = reached.Points,
                rewards = milestone.rewards,
            }, push);
        }
    }

    void RewardRanks(EventRunRow run, EventStage? stage, Func<int, List<Resp.ScheduledEventRankData>> ranksOf, PushQueue push)
    {
        // Bots take places on the board but have no score row here, so they can push players down
        // without receiving prizes themselves.
        foreach (var score in events.ScoresOf(run).ToArray())
        {
            var (points, rank, _) = boards.Find(score.Owner, run, stage);
            // Both ends of a range belong to it. Rank 0 means no points, and a rank outside the
            // ranges gets nothing.
            if (rank > 0 && ranksOf(score.League).Find(r => r.minRank <= rank && rank <= r.maxRank) is { } prize)
                Give(score, run, new() { stageId = stage?.StageId ?? "", points = points, rank = rank, rewards = prize.rewards }, push);
        }
    }

    void Give(EventScoreRow score, EventRunRow run, Shr.ScheduledEventReport result, PushQueue push)
    {
        (result.eventId, result.league) = (run.EventId, score.League);
        rewards.Give(score.Owner, result.rewards, push);
        reports.Add(score.Owner, OtherDrafts.ScheduledEvent(result), push);
    }
}
