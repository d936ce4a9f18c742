/*
 * Finds the runs and scores of scheduled events and adds points to the scores. Runs are stored
 * under owner 0 with their id as key, scores under the player with the run's id as key. DeedBook
 * calls Count, which only stores points; EventPrizes compares them with the milestones afterwards.
 */
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Events;

/// <summary>The runs of scheduled events, and the points that players have earned in them.</summary>
sealed class EventBook(World world, StaticDataBook definitions) : IDeedCounter
{
    /// <summary>Sorted by start.</summary>
    public IReadOnlyCollection<EventRunRow> Runs => world.Table<EventRunRow>().Of(0);
    public IEnumerable<EventRunRow> Announced => Runs.Where(run => !run.IsPast);

    public EventRunRow? Find(long id) => world.Table<EventRunRow>().Get(0, id);
    public Resp.ScheduledEventStageData Definition(EventStage stage) => definitions.Data.scheduledEventStages.Find(data => data.stageId == stage.StageId)!;

    public EventScoreRow? ScoreOf(long player, EventRunRow run) => world.Table<EventScoreRow>().Get(player, run.Id);
    public IEnumerable<EventScoreRow> ScoresOf(EventRunRow run) =>
        world.Table<PlayerRow>().All.Select(player => ScoreOf(player.Owner, run)).OfType<EventScoreRow>();
    /// <summary>
    /// Before the first points there is no score row, so the league follows the current palace
    /// level and the player row must exist.
    /// </summary>
    public int LeagueOf(long player, EventRunRow run) =>
        ScoreOf(player, run)?.League ?? EventChapter.LeagueOf(world.Table<PlayerRow>().Get(player)!.PalaceLevel);

    public void Count(long player, Resp.GameEventTriggerActionType action, long points)
    {
        // Runs without a running stage, or whose stage does not list the action, are left
        // untouched and get no score row.
        foreach (var run in Announced)
            if (run.StageAt(world.Now) is { } stage && Definition(stage).triggerActions.Contains(action)) EditStage(player, run, stage).Points += points;
    }

    StageScore EditStage(long player, EventRunRow run, EventStage stage)
    {
        var table = world.Table<EventScoreRow>();
        // A new row fixes the league by the palace level at the player's first points.
        var score = table.Edit(player, run.Id) ?? table.Add(player, run.Id, new() { League = LeagueOf(player, run) });
        if (!score.Stages.TryGetValue(stage.Id, out var part)) score.Stages[stage.Id] = part = new();
        return part;
    }
}
