/*
 * Builds the messages about scheduled events from stored runs and from the rankings of
 * EventBoards. Tell puts the announced runs into the startup state, while the two Standing
 * overloads describe one player's place in a whole run or in a single stage.
 */
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Events;

/// <summary>Converts runs and scores to messages.</summary>
sealed class EventMessages(EventBook events, EventBoards boards) : IPlayerPart
{
    public void Tell(long player, Resp.DynamicStartupData state) => state.scheduledEvents = [.. events.Announced.Select(Run)];

    public static Resp.ScheduledEvent Run(EventRunRow run) => new()
    {
        id = run.Id,
        eventId = run.EventId,
        startTime = run.StartAt,
        endTime = run.EndAt,
        stages = [.. run.Stages.Select(Stage)],
    };

    static Resp.ScheduledEventStage Stage(EventStage stage) =>
        new() { id = stage.Id, stageId = stage.StageId, startTime = stage.StartAt, endTime = stage.EndAt };

    public Resp.ScheduledEventGlobalPlayerData Standing(long player, EventRunRow run)
    {
        // Find ranks the player's whole league on each call. Without points it returns rank 0 and
        // offset -1, but the league is filled in all the same.
        var (points, rank, offset) = boards.Find(player, run, stage: null);
        return new() { eventId = run.Id, league = events.LeagueOf(player, run), points = points, rank = rank, rankOffset = offset };
    }

    public Resp.ScheduledEventStagePlayerData Standing(long player, EventRunRow run, EventStage stage)
    {
        var (points, rank, offset) = boards.Find(player, run, stage);
        return new() { eventId = run.Id, stageId = stage.Id, points = points, rank = rank, rankOffset = offset };
    }
}
