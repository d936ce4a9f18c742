using Tarvenor.Net;

namespace Tarvenor.Model.ScheduledEvents;

/// <summary>Asks for standings and leaderboards of events. Runs and stages are named by the ids that the server gave them; leagues count from 0.</summary>
public interface IScheduledEventService : IService
{
    Promise StageLeaderboard(long runId, long stageId, int league, int start, int count);
    /// <summary>The total ranking over all stages.</summary>
    Promise GlobalLeaderboard(long runId, int league, int start, int count);
    Promise GlobalPlayerData(long runId);
    Promise StagePlayerData(long runId, long stageId);
    /// <param name="eventId">Names the definition, not a run.</param>
    Promise HistoryTimeframes(string eventId);
    Promise HistoryLeaderboard(string eventId, int league, long startTime, long endTime, int start, int count);
}
