namespace Tarvenor.Ui.Data.Events;

/// The great event that is planned or running: its stages, leagues, ranks and rewards. Stages, leagues, ranks and milestones count from 0.
public partial interface IScheduledEventDataProvider
{
    bool HasEvent();
    bool IsRunning();
    bool IsEnded();
    ScheduledEventState GetState();
    /// Without an event, that of the next one.
    string? GetEventId();
    string? GetStaticEventId();
    long GetUniqueId();
    string GetLocalizedEventName(string eventId);
    /// On the server's clock.
    long GetStartTime();
    long GetEndTime();

    int GetStageCount();
    /// -1 while none runs.
    int GetCurrentStageIndex();
    int GetStageIndex(long uniqueId, string stageId);
    string? GetStageId(int stage);
    long GetUniqueStageId(int stage);
    string GetLocalizedStageTabText(int stage);
    string GetLocalizedStageName(string stageId);
    string GetLocalizedStageDescriptionHeader(int stage);
    string GetLocalizedStageDescriptionBody(int stage);
    long GetStageStartTime(int stage);
    long GetStageEndTime(int stage);
    /// Seconds; -1 while none runs.
    long GetRemainingStageTime();
    /// What earns points.
    HashSet<UiGameEventTriggerActionType>? GetStageTriggerActions(int stage);

    /// The player's own league; -1 if it is not known.
    int GetLeague();
    /// Of the first stage.
    int GetLeagueCount();
    int GetLeagueCount(int stage);

    int GetPointsForResource(UiResourceType type);
    int GetPointsForTroopKill(UiTroopCategory category, int tier);
    int GetPointsForTroopTrain(UiTroopCategory category, int tier);
    int GetPointsForEconomyType(UiEconomyType type);
    int GetPointsForMonsterLevel(int level);
    int GetPointsForGuardianRarity(UiGuardianRarity rarity);
}
