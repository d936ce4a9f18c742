/*
 * Shows the scheduled event as a card, either live or as the recorded result in a report. The mode
 * of the progress bar decides which: a live card pulls its values from the data provider on
 * updates, while a report's values come from outside through SetData. Both paths fill the same
 * fields, from which Show sets texts and visibility. UpdateTime then moves the countdown, and
 * RequestStanding asks the server for a live card's missing or old values.
 */
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Loops;
using static Tarvenor.Ui.Screens.ScheduledEvents.UiScheduledEventRankElement;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The card of the scheduled event: its stage, the time left and the player's progress. In a report it shows the recorded result.</summary>
public sealed class UiScheduledEventAffairsEntry : UiServerDrivenView
{
    const string LOCAKEY_ENDS_IN = "base.events.stage_ends_in", LOCAKEY_STARTS_IN = "base.events.starts_in";
    const string LOCAKEY_EVENT_FINISHED = "base.events.event_finished", LOCAKEY_EVENT_PHASE_FORMAT = "base.scheduled_event.event_phase_format";
    /// <summary>
    /// In seconds, the time that must be exceeded between two stage requests once the points are
    /// known.
    /// </summary>
    const int STAGE_REQUEST_WAIT_TIME = 4;

    /// <summary>
    /// One instance is reused for each opening, so OnBtOpenEvent must set all its fields or values
    /// from the last opening would remain.
    /// </summary>
    static readonly ScheduledEventContext s_dialogContext = new();

    /// <summary>
    /// An empty event id means that there is nothing to show; an empty stage id means the total
    /// result.
    /// </summary>
    string m_eventId = "", m_stageId = "";
    long m_uniqueId, m_uniqueStageId, m_achievedPoints, m_lastStageRequestTime;
    int m_league, m_achievedRank;

    [Inject] public IScheduledEventService ScheduledEventService { get; set; }
    [Inject] public UiScheduledEventViewModel ViewModel { get; set; }

    [Authored] public UiScheduledEventProgressBar m_progressBar;
    [Authored] public SceneObject m_progressArea, m_rankContainer, m_timeLine;
    [Authored] public Text m_eventName, m_timePrefix, m_currentStage;
    [Authored] public UiTimeFormatter m_time;
    [Authored] public UiButton m_btOpenEvent;
    [Authored] public UiScheduledEventRankElement m_rank;
    [Authored] public UiScheduledEventRankInfo m_rankInfo;
    [Authored] public UiScaleAnim? m_optionalScaleAnim;
    [Authored] public int m_highlightStartTimeInSeconds = 300;

    static IScheduledEventDataProvider Events => Data.ScheduledEventDataProvider;
    bool IsResult => m_progressBar.m_mode == UiScheduledEventProgressBar.Mode.Static;

    /// <param name="stageId">Empty for the total result of the event.</param>
    public void SetData(long uniqueId, string eventId, long uniqueStageId, string stageId, int league, long achievedPoints, int rank)
    {
        (m_uniqueId, m_eventId, m_uniqueStageId, m_stageId) = (uniqueId, eventId, uniqueStageId, stageId);
        (m_league, m_achievedPoints, m_achievedRank) = (league, achievedPoints, rank);
        // The bar gets the values before any refresh, so that card and bar show the same result.
        m_progressBar.Initialize(stageId, league, achievedPoints);
        // A live card calls SetData from within its own update, so marking it dirty here would ask
        // for yet another one. A result has no other trigger.
        if (IsResult) NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The test is for equality: a pure one-second update moves only the clock, while one
        // combined with another flag rebuilds the card.
        if (updateType != UiLogicEventType.OneSecondUpdate) Show(updateType.HasFlag(UiLogicEventType.WasDirty));
        // The time comes after Show, because Show decides whether the timer is active and
        // UpdateTime checks that.
        UpdateTime();
    }

    public void UpdateTime()
    {
        if (IsResult || !m_time.SceneObject.ActiveSelf) return;            // writing a time would show it
        long remaining = Events.GetRemainingStageTime();
        // A negative value means that no stage is running, so the time counts down to the start.
        // With a start at 10000 and the clock at 9400, 600 seconds are shown.
        if (remaining < 0) remaining = Events.GetStartTime() - Data.ServerTimeDataProvider.CurrentTime;
        // The limit itself is not included: with 300, the highlight starts at 299. A card that
        // shows the final rank row is not highlighted.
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
        // Only a live card needs regular updates; a recorded result does not change by itself.
        if (!IsResult) UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.ScheduledEvent);
    }

    void Show(bool wasDirty)
    {
        // This fills the fields that the rest of the method reads, so it must come first.
        if (!IsResult) SetCurrentData();
        if (m_eventId == "") return;
        // A report counts as running, so that a stage's result shows its progress. It counts as
        // ended only without a stage, which turns it into the total result with the rank row.
        bool hasStage = m_stageId != "", isRunning = IsResult || Events.IsRunning(), isEnded = !hasStage && (IsResult || Events.IsEnded());
        if (!IsResult) RequestStanding(wasDirty);
        m_eventName.Value = Events.GetLocalizedEventName(m_eventId);
        m_currentStage.Value = hasStage ? UiTextTools.Fill(LOCAKEY_EVENT_PHASE_FORMAT, Events.GetLocalizedStageName(m_stageId)) : "";
        m_currentStage.SceneObject.SetActive(hasStage);
        // A negative league is not known yet, so neither the progress nor the rank row is shown
        // for it.
        m_progressArea.SetActive(isRunning && hasStage && m_league >= 0);
        m_rankInfo.SceneObject.SetActive(isEnded && m_league >= 0);
        if (isEnded) m_rankInfo.SetData(m_league, m_achievedPoints, m_achievedRank, RankType.Total);
        // This excludes the rank row above, which needs isEnded. A rank of 0 or less hides the
        // badge.
        m_rankContainer.SetActive(!isEnded && m_achievedRank > 0);
        if (m_achievedRank > 0) m_rank.SetData(m_league, m_achievedRank, RankType.Stage);
        m_timePrefix.Value = UiTextTools.Localize(isEnded ? LOCAKEY_EVENT_FINISHED : isRunning ? LOCAKEY_ENDS_IN : LOCAKEY_STARTS_IN);
        m_time.SceneObject.SetActive(!isEnded);
        m_timeLine.SetActive(!IsResult);
        m_btOpenEvent.SceneObject.SetActive(!IsResult);
    }

    void SetCurrentData()
    {
        int league = Events.GetLeague();
        bool isEnded = Events.GetState() == ScheduledEventState.Ended;
        // An ended event has no current stage. The index -1 goes with the total points and total
        // rank read below.
        int stage = isEnded ? -1 : Events.GetCurrentStageIndex();
        long points = isEnded ? Events.GetCurrentMilestonePoints(league) : Events.GetCurrentMilestonePoints(stage, league);
        int rank = isEnded ? Events.GetOwnTotalLeaderBoardRank() : Events.GetOwnLeaderBoardRank(stage, league);
        // The card also moves the view model to the current stage and league, but keeps the
        // selected tab and the past run.
        ViewModel.SetData(ViewModel.SelectedTab, stage, league, points, rank, ViewModel.SelectedHistoryStartTime);
        SetData(Events.GetUniqueId(), Events.GetEventId() ?? "", Events.GetUniqueStageId(stage), Events.GetStageId(stage) ?? "", league, points, rank);
    }

    /// <summary>Requests league and points at once if they are unknown, and otherwise at intervals while the card is shown.</summary>
    void RequestStanding(bool wasDirty)
    {
        if (m_league < 0 && m_uniqueId > 0) ScheduledEventService.GlobalPlayerData(m_uniqueId);
        long now = Data.ServerTimeDataProvider.CurrentTime;
        // Points of -1 are unknown and make a request due at once. Otherwise the card must be
        // dirty and the wait exceeded: after a request at 100, 104 is too early and 105 is due.
        bool isDue = m_achievedPoints == -1 || wasDirty && now - m_lastStageRequestTime > STAGE_REQUEST_WAIT_TIME;
        if (!isDue || m_uniqueId <= 0 || m_uniqueStageId <= 0) return;
        // The time is stored before the request, so that with known points a refresh right after
        // it does not send another one.
        m_lastStageRequestTime = now;
        ScheduledEventService.StagePlayerData(m_uniqueId, m_uniqueStageId);
    }

    bool OnBtOpenEvent(UiButton button)
    {
        // The event may have gone since the card was drawn; the click then leads to the general
        // events page.
        if (Events.GetState() == ScheduledEventState.Invalid)
            return DialogType.Affairs.OpenDialog(new AffairsContext(AffairsSubscreen.Events), closeOthers: true);
        (s_dialogContext.m_tabToShow, s_dialogContext.m_historyStartTimeToShow) = (ScheduledEventTabType.Event, 0);
        (s_dialogContext.m_leagueToShow, s_dialogContext.m_stageToShow) = (Events.GetLeague(), Events.GetCurrentStageIndex());
        return DialogType.ScheduledEvent.OpenDialog(s_dialogContext, closeOthers: true);
    }
}
