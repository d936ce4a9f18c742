/*
 * Describes one running event whose stages last a day each, with the third stage falling on the
 * present day. All stage times derive from m_today, so the event is always under way when the
 * provider is created. Stages are addressed by an index from 0, and their text and numeric ids
 * count from 1. The league and rank constants are shared with the ranking half of the class.
 */
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>Sample event of five stages around the present day, for screens without a server.</summary>
sealed partial class FakeScheduledEventDataProvider : IScheduledEventDataProvider
{
    const string EVENT_ID = "DIAMONDS_EVENT";
    const int STAGES = 5, CURRENT_STAGE = 2, LEAGUES = 5, OWN_LEAGUE = 2, OWN_RANK = 155;
    const long DAY = 86_400;

    /// <summary>Midnight at the start of the current stage.</summary>
    readonly long m_today = Now / DAY * DAY;

    /// <summary>
    /// Read again on each call, while m_today is fixed when the provider is created. The server
    /// clock must therefore be set before that. History start times also stay the same for the life
    /// of the provider, so they can be looked up later.
    /// </summary>
    static long Now => UiView.Data.ServerTimeModel.CurrentTime;

    public bool HasEvent() => true;
    public bool IsRunning() => true;
    public bool IsEnded() => false;
    public ScheduledEventState GetState() => ScheduledEventState.Running;
    public string? GetEventId() => EVENT_ID;
    public string? GetStaticEventId() => EVENT_ID;
    public long GetUniqueId() => 1;
    public string GetLocalizedEventName(string eventId) => "Diamonds";
    public long GetStartTime() => GetStageStartTime(0);
    public long GetEndTime() => GetStageEndTime(STAGES - 1);

    public int GetStageCount() => STAGES;
    public int GetCurrentStageIndex() => CURRENT_STAGE;
    /// <summary>
    /// Searches by the ids that GetStageId makes: STAGE_3 gives 2, and an unknown id gives -1. The
    /// uniqueId plays no part.
    /// </summary>
    public int GetStageIndex(long uniqueId, string stageId) => Enumerable.Range(0, STAGES).FirstOrDefault(stage => GetStageId(stage) == stageId, -1);
    public string? GetStageId(int stage) => IsStage(stage) ? $"STAGE_{stage + 1}" : null;
    /// <summary>
    /// Counts from 1, which leaves 0 to mean that there is no such stage.
    /// </summary>
    public long GetUniqueStageId(int stage) => IsStage(stage) ? stage + 1 : 0;
    public string GetLocalizedStageTabText(int stage) => $"Stage {stage + 1}";
    public string GetLocalizedStageName(string stageId) => stageId;
    public string GetLocalizedStageDescriptionHeader(int stage) => $"Stage {stage + 1}";
    public string GetLocalizedStageDescriptionBody(int stage) => "Hunt beasts and gather resources to earn points.";
    /// <summary>
    /// Stage 0 starts two days before m_today. The index is not checked, and GetStageEndTime relies
    /// on this: the end of stage 4 is the start of a stage 5, three days after m_today.
    /// </summary>
    public long GetStageStartTime(int stage) => m_today + (stage - CURRENT_STAGE) * DAY;
    public long GetStageEndTime(int stage) => GetStageStartTime(stage + 1);
    public long GetRemainingStageTime() => GetStageEndTime(CURRENT_STAGE) - Now;
    public HashSet<UiGameEventTriggerActionType>? GetStageTriggerActions(int stage) =>
        [UiGameEventTriggerActionType.KillMonster, UiGameEventTriggerActionType.CollectFromFarmingGround];

    public int GetLeague() => OWN_LEAGUE;
    public int GetLeagueCount() => LEAGUES;
    public int GetLeagueCount(int stage) => LEAGUES;

    public int GetPointsForResource(UiResourceType type) => 1;
    public int GetPointsForTroopKill(UiTroopCategory category, int tier) => 2 * tier;
    public int GetPointsForTroopTrain(UiTroopCategory category, int tier) => tier;
    public int GetPointsForEconomyType(UiEconomyType type) => 100;
    public int GetPointsForMonsterLevel(int level) => 50 * level;
    public int GetPointsForGuardianRarity(UiGuardianRarity rarity) => 50;

    static bool IsStage(int stage) => stage is >= 0 and < STAGES;
}
