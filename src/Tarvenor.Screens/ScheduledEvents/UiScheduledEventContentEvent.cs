/*
 * Shows one stage of the event at a time: header with countdown, texts, rank and points.
 * UpdateContent is the entry point. It refreshes the countdown, stops there on a plain one-second
 * tick, and otherwise chooses between the pre-event content and ShowStage. The selected stage
 * comes from the shared view model, into which this view also writes the league, the achieved
 * points and the tab to open. ShowStage asks the server for the player's standing when the stage
 * changes, with m_requestedStage as the guard against repeats.
 */
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The current state of the event: the selected stage, its time, the player's points in it, and how to get more.</summary>
public sealed class UiScheduledEventContentEvent : UiScheduledEventView
{
    const string LOCA_SCHEDULED_EVENT_STAGE_COMPLETE = "base.scheduled_event.stage_completed";
    const string LOCA_SCHEDULED_EVENT_STAGE_ENDS_IN = "base.scheduled_event.stage_ends_in";
    const string LOCA_SCHEDULED_EVENT_STAGE_STARTS_IN = "base.scheduled_event.stage_starts_in";

    /// <summary>The stage whose standing was requested last.</summary>
    int m_requestedStage = -1;

    [Inject] public IScheduledEventService ScheduledEventService { get; set; }

    [Authored] public Text m_stageShort, m_stageDescription, m_header;
    [Authored] public UiTimeFormatter m_headerTimeFormatter;
    [Authored] public UiButton m_howToGatherPointsButton, m_goToRewardsButton;
    [Authored] public UiScheduledEventRankElement m_stageRankElement;
    [Authored] public SceneObject m_preEventContent, m_descriptionContent, m_progressContent, m_actionPointsContent, m_stageTabList;
    [Authored] public UiResetScrollbar? m_resetScrollbar;
    /// <summary>Below this remaining time, in seconds, the running stage shows its time as a warning.</summary>
    [Authored] public int m_highlightStartTimeInSeconds = 300;

    static IScheduledEventDataProvider Events => Data.ScheduledEventDataProvider;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        UpdateHeaderTimeFormatter();
        // The whole value is compared, so an update that carries another flag besides the tick
        // still gets the full refresh.
        if (updateType == UiLogicEventType.OneSecondUpdate) return;
        var state = Events.GetState();
        bool hasStarted = state != ScheduledEventState.Upcoming;
        m_preEventContent.SetActive(!hasStarted);
        m_descriptionContent.SetActive(hasStarted);
        m_stageTabList.SetActive(hasStarted);
        m_goToRewardsButton.SceneObject.SetActive(hasStarted);
        if (hasStarted)
        {
            // After the event, all stages count as completed.
            ShowStage(ViewModel.SelectedStage, state == ScheduledEventState.Ended ? int.MaxValue : Events.GetCurrentStageIndex());
            return;
        }
        // ShowStage does not run before the start, so the parts it would switch are set here. The
        // countdown has to be turned on because ShowStage hides it for completed stages.
        m_actionPointsContent.SetActive(false);
        m_progressContent.SetActive(false);
        m_headerTimeFormatter.SceneObject.SetActive(true);
        m_header.Value = UiTextTools.Localize(LOCA_SCHEDULED_EVENT_STAGE_STARTS_IN);
    }

    public void UpdateHeaderTimeFormatter()
    {
        int current = Events.GetCurrentStageIndex(), selected = ViewModel.SelectedStage;
        var state = Events.GetState();
        // A completed stage has nothing to count down to, so the formatter keeps its last value.
        // ShowStage hides it in the same cases.
        if (state == ScheduledEventState.Ended || state == ScheduledEventState.Running && selected < current) return;
        bool isRunning = state == ScheduledEventState.Running && selected == current;
        // While stage 2 runs, selecting 2 counts down to its end and selecting 3 counts down to
        // the start of 3. Before the event the target is the event's start, whichever stage is
        // selected.
        long time = state == ScheduledEventState.Upcoming ? Events.GetStartTime()
            : isRunning ? Events.GetStageEndTime(selected) : Events.GetStageStartTime(selected);
        long remaining = time - Data.ServerTimeDataProvider.CurrentTime;
        m_headerTimeFormatter.RemainingSeconds = remaining;
        // The limit is inclusive: at 300, the highlight begins with 300 seconds left, not 301.
        // Countdowns to a start are not highlighted.
        m_headerTimeFormatter.SetHighlighted(isRunning && m_highlightStartTimeInSeconds >= remaining);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_howToGatherPointsButton.SetClickCallback(OnHowToGatherPointsClick);
        m_goToRewardsButton.SetClickCallback(_ => OpenTab(ScheduledEventTabType.Rewards));
        m_stageRankElement.SetClickCallback(_ => OpenTab(ScheduledEventTabType.LeaderBoard));
        // The tick moves the countdown, and the event update drives the full refresh in
        // UpdateContent.
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.ScheduledEvent);
    }

    protected override void AddListeners()
    {
        // Set before the base class adds its listeners, so the player's own league is already
        // selected by then.
        ViewModel.SelectedLeague = Events.GetLeague();
        base.AddListeners();
    }

    protected override void RemoveListeners()
    {
        // Forgetting the stage makes the next ShowStage send a new request, even if the same stage
        // is still selected.
        m_requestedStage = -1;
        base.RemoveListeners();
    }

    void ShowStage(int stage, int current)
    {
        // With current at 2, stage 1 is completed, stage 2 is running and stage 3 is neither,
        // which means it is still to come.
        bool isCompleted = stage < current, isRunning = stage == current;
        m_actionPointsContent.SetActive(isRunning);
        m_progressContent.SetActive(isCompleted || isRunning);
        m_stageShort.Value = Events.GetLocalizedStageDescriptionHeader(stage);
        m_stageDescription.Value = Events.GetLocalizedStageDescriptionBody(stage);
        m_headerTimeFormatter.SceneObject.SetActive(!isCompleted);
        m_header.Value = UiTextTools.Localize(
            isCompleted ? LOCA_SCHEDULED_EVENT_STAGE_COMPLETE : isRunning ? LOCA_SCHEDULED_EVENT_STAGE_ENDS_IN : LOCA_SCHEDULED_EVENT_STAGE_STARTS_IN);
        // A stage still to come has no rank or points to show, so neither the rank element nor
        // AchievedPoints is written for it.
        if (isCompleted || isRunning)
        {
            int league = Events.GetLeague();
            m_stageRankElement.SetData(league, Events.GetOwnLeaderBoardRank(stage, league), UiScheduledEventRankElement.RankType.Stage);
            ViewModel.AchievedPoints = Events.GetCurrentMilestonePoints(stage, league);
        }
        // Refreshes repeat while the same stage is shown, and without the comparison each would
        // send another request. The range check keeps out a missing selection and the index equal
        // to the stage count, which has no stage of its own.
        if (stage != m_requestedStage && stage >= 0 && stage < Events.GetStageCount()) RequestStanding(stage);
    }

    void RequestStanding(int stage)
    {
        // Stored before the service call, so a refresh that happens during the call finds the
        // stage already requested.
        m_requestedStage = stage;
        ScheduledEventService.StagePlayerData(Events.GetUniqueId(), Events.GetUniqueStageId(stage));
        m_resetScrollbar?.Reset();
    }

    bool OnHowToGatherPointsClick(UiButton button)
    {
        OverlayType.ScheduledEventHowToGetPoints.Open(null);
        return true;
    }

    /// <summary>Opens the tab for the selected stage and the player's own league.</summary>
    bool OpenTab(ScheduledEventTabType tab)
    {
        // SetData takes the whole selection at once, so the values that should not change are
        // passed back as they are.
        ViewModel.SetData(tab, ViewModel.SelectedStage, Events.GetLeague(), ViewModel.AchievedPoints, ViewModel.Rank, ViewModel.SelectedHistoryStartTime);
        return true;
    }
}
