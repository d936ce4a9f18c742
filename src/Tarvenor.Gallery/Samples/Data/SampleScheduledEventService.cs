/*
 * Accepts requests for leaderboards, player data and history offline, drops their arguments and
 * answers without data, so that a caller's promise is still answered.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Model.ScheduledEvents;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>Has nothing to add to what `SampleEvents` has filled in.</summary>
sealed class SampleScheduledEventService : FakeService, IScheduledEventService
{
    public override string ServiceName => "events";
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    /// <summary>
    /// Whatever `start` and `count` ask for, no rows come back; a view has to find them in the
    /// models already.
    /// </summary>
    public Promise StageLeaderboard(long runId, long stageId, int league, int start, int count) => AnswerEmpty();
    public Promise GlobalLeaderboard(long runId, int league, int start, int count) => AnswerEmpty();
    public Promise GlobalPlayerData(long runId) => AnswerEmpty();
    public Promise StagePlayerData(long runId, long stageId) => AnswerEmpty();
    public Promise HistoryTimeframes(string eventId) => AnswerEmpty();
    public Promise HistoryLeaderboard(string eventId, int league, long startTime, long endTime, int start, int count) => AnswerEmpty();
}
