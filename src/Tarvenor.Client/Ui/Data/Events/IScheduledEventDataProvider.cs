namespace Tarvenor.Ui.Data.Events;

/// <summary>The great event that is planned or running: its stages, leagues, ranks and rewards. Stages, leagues, ranks and milestones count from 0.</summary>
public partial interface IScheduledEventDataProvider
{
    bool HasEvent();
    bool IsRunning();
    bool IsEnded();
    ScheduledEventState GetState();
    /// <summary>Without an event, that of the next one.</summary>
    string? GetEventId();
    string? GetStaticEventId();
    long GetUniqueId();
    string GetLocalizedEventName(string eventId);
    /// <summary>On the server's clock.</summary>
    long GetStartTime();
    long GetEndTime();

    int GetStageCount();
    /// <summary>-1 while none runs.</summary>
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
    /// <summary>Seconds; -1 while none runs.</summary>
    long GetRemainingStageTime();
    /// <summary>What earns points.</summary>
    HashSet<UiGameEventTriggerActionType>? GetStageTriggerActions(int stage);

    /// <summary>The player's own league; -1 if it is not known.</summary>
    int GetLeague();
    /// <summary>Of the first stage.</summary>
    int GetLeagueCount();
    int GetLeagueCount(int stage);

    int GetPointsForResource(UiResourceType type);
    int GetPointsForTroopKill(UiTroopCategory category, int tier);
    int GetPointsForTroopTrain(UiTroopCategory category, int tier);
    int GetPointsForEconomyType(UiEconomyType type);
    int GetPointsForMonsterLevel(int level);
    int GetPointsForGuardianRarity(UiGuardianRarity rarity);
}
