using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Loops;
using static Tarvenor.Ui.Screens.ScheduledEvents.UiScheduledEventRankElement;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// The card of the scheduled event in the affairs dialog: its stage, the time, and how far the player is.
public sealed class UiScheduledEventAffairsEntry : UiServerDrivenView
{
    const string LOCAKEY_ENDS_IN = "base.events.stage_ends_in", LOCAKEY_STARTS_IN = "base.events.starts_in";
    const string LOCAKEY_EVENT_FINISHED = "base.events.event_finished", LOCAKEY_EVENT_PHASE_FORMAT = "base.scheduled_event.event_phase_format";
    const int STAGE_REQUEST_WAIT_TIME = 4;

    static readonly ScheduledEventContext s_dialogContext = new();

    string m_eventId = "", m_stageId = "";
    long m_uniqueId, m_uniqueStageId, m_achievedPoints, m_lastStageRequestTime;
    int m_league, m_achievedRank;

    [Inject] public IScheduledEventService ScheduledEventService { get; set; }
    [Inject] public UiScheduledEventViewModel ViewModel { get; set; }

    [Authored] public UiScheduledEventProgressBar m_progressBar;
    [Authored] public SceneObject m_progressArea, m_rankContainer;
    [Authored] public Text m_eventName, m_timePrefix, m_currentStage;
    [Authored] public UiTimeFormatter m_time;
    [Authored] public UiButton m_btOpenEvent;
    [Authored] public UiScheduledEventRankElement m_rank;
    [Authored] public UiScheduledEventRankInfo m_rankInfo;
    [Authored] public UiScaleAnim? m_optionalScaleAnim;
    [Authored] public int m_highlightStartTimeInSeconds = 300;

    static IScheduledEventDataProvider Events => Data.ScheduledEventDataProvider;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (updateType != UiLogicEventType.OneSecondUpdate) Show(updateType.HasFlag(UiLogicEventType.WasDirty));
        UpdateTime();
    }

    public void UpdateTime()
    {
        long remaining = Events.GetRemainingStageTime();
        if (remaining < 0) remaining = Events.GetStartTime() - Data.ServerTimeDataProvider.CurrentTime;
        bool isShort = remaining < m_highlightStartTimeInSeconds && !m_rankInfo.SceneObject.ActiveSelf;
        m_time.RemainingSeconds = remaining;
        m_time.SetHighlighted(isShort);
        m_optionalScaleAnim?.Enabled = isShort;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btOpenEvent.SetClickCallback(OnBtOpenEvent);
        m_rank.SetClickCallback(OnBtOpenEvent);
        m_rankInfo.ClickHandler = OnBtOpenEvent;
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.ScheduledEvent);
    }

    void Show(bool wasDirty)
    {
        SetCurrentData();
        if (m_eventId == "") return;
        bool hasStage = m_stageId != "", isRunning = Events.IsRunning(), isEnded = Events.IsEnded() && !hasStage;
        if (hasStage) RequestStanding(wasDirty);
        if (m_league < 0 && m_uniqueId > 0) ScheduledEventService.GlobalPlayerData(m_uniqueId);
        m_eventName.Value = Events.GetLocalizedEventName(m_eventId);
        m_currentStage.Value = hasStage ? UiTextTools.Fill(LOCAKEY_EVENT_PHASE_FORMAT, Events.GetLocalizedStageName(m_stageId)) : "";
        m_currentStage.SceneObject.SetActive(hasStage);
        m_progressArea.SetActive(isRunning && hasStage && m_league >= 0);
        m_rankInfo.SceneObject.SetActive(isEnded && m_league >= 0);
        if (isEnded) m_rankInfo.SetData(m_league, m_achievedPoints, m_achievedRank, RankType.Total);
        m_rankContainer.SetActive(!isEnded && m_achievedRank > 0);
        if (m_achievedRank > 0) m_rank.SetData(m_league, m_achievedRank, RankType.Stage);
        m_timePrefix.Value = UiTextTools.Localize(isEnded ? LOCAKEY_EVENT_FINISHED : isRunning ? LOCAKEY_ENDS_IN : LOCAKEY_STARTS_IN);
        m_time.SceneObject.SetActive(!isEnded);
    }

    void SetCurrentData()
    {
        m_league = Events.GetLeague();
        bool isEnded = Events.GetState() == ScheduledEventState.Ended;
        int stage = isEnded ? -1 : Events.GetCurrentStageIndex();
        m_achievedPoints = isEnded ? Events.GetCurrentMilestonePoints(m_league) : Events.GetCurrentMilestonePoints(stage, m_league);
        m_achievedRank = isEnded ? Events.GetOwnTotalLeaderBoardRank() : Events.GetOwnLeaderBoardRank(stage, m_league);
        ViewModel.SetData(ViewModel.SelectedTab, stage, m_league, m_achievedPoints, m_achievedRank, ViewModel.SelectedHistoryStartTime);
        (m_uniqueId, m_eventId) = (Events.GetUniqueId(), Events.GetEventId() ?? "");
        (m_uniqueStageId, m_stageId) = (Events.GetUniqueStageId(stage), Events.GetStageId(stage) ?? "");
        m_progressBar.Initialize(m_stageId, m_league, m_achievedPoints);
    }

    /// At once if the points are unknown, and from time to time while the card is shown.
    void RequestStanding(bool wasDirty)
    {
        long now = Data.ServerTimeDataProvider.CurrentTime;
        bool isDue = m_achievedPoints == -1 || wasDirty && now - m_lastStageRequestTime > STAGE_REQUEST_WAIT_TIME;
        if (!isDue || m_uniqueId <= 0 || m_uniqueStageId <= 0) return;
        m_lastStageRequestTime = now;
        ScheduledEventService.StagePlayerData(m_uniqueId, m_uniqueStageId);
    }

    bool OnBtOpenEvent(UiButton button)
    {
        if (Events.GetState() == ScheduledEventState.Invalid)
        {
            SelectionModel.SelectedAffairsSubscreen = AffairsSubscreen.Events;
            return DialogType.Affairs.OpenDialog(closeOthers: true);
        }
        (s_dialogContext.m_tabToShow, s_dialogContext.m_historyStartTimeToShow) = (ScheduledEventTabType.Event, 0);
        (s_dialogContext.m_leagueToShow, s_dialogContext.m_stageToShow) = (Events.GetLeague(), Events.GetCurrentStageIndex());
        return DialogType.ScheduledEvent.OpenDialog(s_dialogContext, closeOthers: true);
    }
}
