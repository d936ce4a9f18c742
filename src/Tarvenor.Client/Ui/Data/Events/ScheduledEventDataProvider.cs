/*
 * Answers questions about the event by asking ScheduledEventModel afresh on each call, without
 * keeping a copy. It adds the server's time where the model needs to know the present moment,
 * wording through UiTextTools, and fallbacks for a stage that the model does not find. Stage texts
 * take the path from index to stage id to localization key. The half of the class for ranks shares
 * the injected models and GetLeague.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Data.Events;

/// <summary>Reads events from their model, and words them.</summary>
public sealed partial class ScheduledEventDataProvider : IScheduledEventDataProvider
{
    /// <summary>
    /// Names and descriptions of stages are all looked up in this section; only the key within it
    /// differs.
    /// </summary>
    const string STAGE_SECTION = "base.scheduled_event_stage";

    [Inject] public ScheduledEventModel Model { get; set; }
    [Inject] public ServerTimeModel TimeModel { get; set; }
    [Inject] public StartupDataModel StaticData { get; set; }

    public bool HasEvent() => Model.HasEvent();
    public bool IsRunning() => Model.IsRunning();
    public bool IsEnded() => GetState() == ScheduledEventState.Ended;
    public ScheduledEventState GetState() => Model.GetState();
    public string? GetEventId() => Model.GetCurrentEventId();
    public string? GetStaticEventId() => Model.GetStaticEventId();
    public long GetUniqueId() => Model.GetCurrentUniqueId();
    public string GetLocalizedEventName(string eventId) => UiTextTools.GetScheduledEventName(eventId);
    public long GetStartTime() => Model.GetStartTime();
    public long GetEndTime() => Model.GetEndTime();

    public int GetStageCount() => Model.GetStageCount();
    /// <summary>
    /// The model is given the server's time rather than the device's, so that the current stage
    /// fits the start and end times. GetRemainingStageTime does the same.
    /// </summary>
    public int GetCurrentStageIndex() => Model.GetCurrentStageIndex(TimeModel.CurrentTime);
    public int GetStageIndex(long uniqueId, string stageId) => Model.GetStageIndex(uniqueId, stageId);
    public string? GetStageId(int stage) => Model.GetStageAtIndex(stage)?.StageId;
    /// <summary>
    /// Here 0 stands for a stage that was not found. The start and end times below use 0 in the
    /// same way, so do not take it for a real moment.
    /// </summary>
    public long GetUniqueStageId(int stage) => Model.GetStageAtIndex(stage)?.UniqueId ?? 0;
    /// <summary>
    /// Without a stage id the text is empty and nothing is looked up.
    /// </summary>
    public string GetLocalizedStageTabText(int stage) => GetStageId(stage) is { } id ? GetLocalizedStageName(id) : "";
    public string GetLocalizedStageName(string stageId) => UiTextTools.Localize(STAGE_SECTION, stageId, false);
    public string GetLocalizedStageDescriptionHeader(int stage) => GetStageText(stage, "desc_headline");
    public string GetLocalizedStageDescriptionBody(int stage) => GetStageText(stage, "desc_body");
    public long GetStageStartTime(int stage) => Model.GetStageAtIndex(stage)?.StartTime ?? 0;
    public long GetStageEndTime(int stage) => Model.GetStageAtIndex(stage)?.EndTime ?? 0;
    public long GetRemainingStageTime() => Model.GetRemainingStageTime(TimeModel.CurrentTime);
    public HashSet<UiGameEventTriggerActionType>? GetStageTriggerActions(int stage) => Model.GetStageTriggerActions(stage);

    public int GetLeague() => Model.GetCurrentLeague();
    /// <summary>
    /// Stage 0 stands for the event; if it is missing, the count is 0.
    /// </summary>
    public int GetLeagueCount() => GetLeagueCount(0);
    public int GetLeagueCount(int stage) => Model.GetStageAtIndex(stage)?.GetLeagueCount() ?? 0;

    public int GetPointsForResource(UiResourceType type) => Model.Points.GetPointsForResource(type);
    public int GetPointsForTroopKill(UiTroopCategory category, int tier) => Model.Points.GetPointsForTroopKill(category, tier);
    public int GetPointsForTroopTrain(UiTroopCategory category, int tier) => Model.Points.GetPointsForTroopTrain(category, tier);
    public int GetPointsForEconomyType(UiEconomyType type) => Model.Points.GetPointsForEconomyType(type);
    public int GetPointsForMonsterLevel(int level) => Model.Points.GetPointsForMonsterLevel(level);
    public int GetPointsForGuardianRarity(UiGuardianRarity rarity) => Model.Points.GetPointsForGuardianRarity(rarity);

    /// <summary>
    /// The key is the stage id, an underscore and the part: a stage id "gather" with "desc_body"
    /// gives "gather_desc_body". The name of the stage uses the bare id instead, so the keys in the
    /// texts must keep to this pattern.
    /// </summary>
    string GetStageText(int stage, string part) => GetStageId(stage) is { } id ? UiTextTools.Localize(STAGE_SECTION, $"{id}_{part}", false) : "";
}
