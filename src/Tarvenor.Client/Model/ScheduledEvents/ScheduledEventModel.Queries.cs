/*
 * Answers questions about the run that `Current` picks and turns a missing run into a neutral
 * result: 0 for ids, times, counts and points, -1 for leagues, ranks and stage indexes. `Current`
 * is worked out again on each access, so two calls in a row can speak of different runs when the
 * clock passes a start or an end between them. Leaderboard queries go through GetLeagues, which
 * chooses between a stage and the whole run.
 */
namespace Tarvenor.Model.ScheduledEvents;

/// <summary>What is known about the current run. Stages and leagues count from 0; a stage that the run does not have means the total ranking.</summary>
public sealed partial class ScheduledEventModel
{
    public bool HasEvent() => Current != null;
    /// <summary>
    /// Falls back to the first definition, so there can be an id here while HasEvent is false.
    /// </summary>
    public string? GetCurrentEventId() => Current?.EventId ?? GetStaticEventId();
    public string? GetStaticEventId() => m_staticEventData.Keys.FirstOrDefault();
    public long GetCurrentUniqueId() => Current?.UniqueId ?? 0;
    public long GetStartTime() => Current?.StartTime ?? 0;
    public long GetEndTime() => Current?.EndTime ?? 0;
    public bool IsRunning() => Current?.IsRunning(TimeModel.CurrentTime) == true;
    public ScheduledEventState GetState() => Current?.GetState(TimeModel.CurrentTime) ?? ScheduledEventState.Invalid;

    public int GetStageCount() => Current?.StageCount ?? 0;
    public int GetCurrentStageIndex(long time) => Current?.GetCurrentStageIndex(time) ?? -1;
    public ScheduledEventStage? GetStageAtIndex(int index) => Current?.GetStage(index);
    /// <summary>In any run, not only in the current one.</summary>
    public int GetStageIndex(long runId, string stageId) => m_events.GetValueOrDefault(runId)?.GetStageIndex(stageId) ?? -1;
    public HashSet<UiGameEventTriggerActionType>? GetStageTriggerActions(int stage) => GetStageAtIndex(stage)?.GetTriggerActions();
    /// <summary>
    /// The subtraction binds tighter than `??`, so a missing stage makes the whole difference null
    /// and gives -1. A stage that ends at 500 has 60 left at 440.
    /// </summary>
    public long GetRemainingStageTime(long time) => GetStageAtIndex(GetCurrentStageIndex(time))?.EndTime - time ?? -1;

    public int GetCurrentLeague() => Current?.CurrentLeague ?? -1;
    public long GetCurrentPoints() => Current?.CurrentPoints ?? 0;
    public int GetOwnLeaderboardRank() => Current?.CurrentRank ?? -1;
    public int GetOwnLeaderboardRankIndex() => Current?.CurrentRankIndex ?? -1;
    public int GetOwnLeaderboardRank(int stage, int league) => Current?.GetCurrentRank(stage, league) ?? -1;
    public int GetOwnLeaderboardRankIndex(int stage, int league) => Current?.GetCurrentRankIndex(stage, league) ?? -1;

    public int GetLeaderBoardEntryCount(int stage, int league) => GetLeagues(stage)?.GetLeaderboardEntryCount(league) ?? 0;
    public bool GetLeaderBoardEntry(int stage, int league, int index, out Shr.PlayerInfo? player, out long score, out int rank) =>
        GetLeagues(stage) is { } leagues
            ? leagues.GetLeaderboardEntry(league, index, out player, out score, out rank)
            : ScheduledEventBoards.GetNobody(out player, out score, out rank);

    public int GetRankDataCount(int league) => Current?.GetRankDataCount(league) ?? 0;
    public List<Resp.Reward>? GetRewardsForRankData(int league, int bracket) => Current?.GetRewardsForRankData(league, bracket);
    public bool GetRankRangeForRankData(int league, int bracket, out int min, out int max) => GetRankRange(Current, league, bracket, out min, out max);
    /// <summary>
    /// A stage that is not found gives false with both bounds at -1. The total ranking is not used
    /// in its place; the overload without a stage reads that.
    /// </summary>
    public bool GetRankRangeForRankData(int stage, int league, int bracket, out int min, out int max) =>
        GetRankRange(GetStageAtIndex(stage), league, bracket, out min, out max);

    /// <summary>
    /// The run itself serves as the board of the total ranking when GetStage finds nothing. The
    /// cast gives both sides of `??` a common type.
    /// </summary>
    ScheduledEventLeagues? GetLeagues(int stage) => Current is { } run ? run.GetStage(stage) ?? (ScheduledEventLeagues)run : null;

    static bool GetRankRange(ScheduledEventLeagues? leagues, int league, int bracket, out int min, out int max)
    {
        // Set first because the call below is skipped when there are no leagues, and the out
        // parameters need a value even then.
        min = max = -1;
        return leagues?.GetRankRangeForRankData(league, bracket, out min, out max) == true;
    }
}
