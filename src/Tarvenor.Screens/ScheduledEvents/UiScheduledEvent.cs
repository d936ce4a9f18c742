/*
 * Switches between the tabs of the scheduled event and keeps the bottom bar, the title and the
 * total rank in step with them. On opening, AddListeners moves the dialog's context into the view
 * model, requests the player's data and opens the selected tab. Later changes come from the bottom
 * bar or from the view model, and both end in OpenTab, which writes the choice back. The state of
 * the event decides which tabs are offered; s_tabs links each tab to its button and title.
 */
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The screen of the scheduled event: one of its tabs at a time. The tabs change the view model, and the screen follows.</summary>
public sealed class UiScheduledEvent : UiScheduledEventView
{
    /// <summary>In the order in which buttons of the bottom bar are looked up.</summary>
    static readonly (ScheduledEventTabType Tab, UiActionButtonType Button, string TitleKey)[] s_tabs =
    [
        (ScheduledEventTabType.Event, UiActionButtonType.ScheduledEventEvent, "base.scheduled_event.topbar_title_event"),
        (ScheduledEventTabType.Rewards, UiActionButtonType.ScheduledEventRewards, "base.scheduled_event.topbar_title_rewards"),
        (ScheduledEventTabType.LeaderBoard, UiActionButtonType.ScheduledEventLeaderBoard, "base.scheduled_event.topbar_title_leaderboard"),
        (ScheduledEventTabType.History, UiActionButtonType.ScheduledEventHistory, "base.scheduled_event.topbar_title_history"),
    ];
    /// <summary>
    /// GetActionButtonsForState returns these lists themselves, not copies, so callers must not
    /// change them.
    /// </summary>
    static readonly List<UiActionButtonType> m_actionButtonsPreEventNoHistory = [UiActionButtonType.ScheduledEventEvent];
    static readonly List<UiActionButtonType> m_actionButtonsPreEvent = [.. m_actionButtonsPreEventNoHistory, UiActionButtonType.ScheduledEventHistory];
    static readonly List<UiActionButtonType> m_actionButtonsActiveEventNoHistory =
        [UiActionButtonType.ScheduledEventEvent, UiActionButtonType.ScheduledEventLeaderBoard, UiActionButtonType.ScheduledEventRewards];
    static readonly List<UiActionButtonType> m_actionButtonsActiveEvent = [.. m_actionButtonsActiveEventNoHistory, UiActionButtonType.ScheduledEventHistory];

    ScheduledEventTabType m_selectedTab;

    [Inject] public UiExecuteBottomBarActionSignal ExecuteAction { get; set; }
    [Inject] public IScheduledEventService ScheduledEventService { get; set; }

    [Authored] public UiDialog m_dialog;
    [Authored] public Text m_eventName;
    [Authored] public UiScheduledEventRankElement m_totalRankElement;
    [Authored] public SceneObject m_tabEvent, m_tabRewards, m_tabLeaderBoard, m_tabHistory;

    static IScheduledEventDataProvider Events => Data.ScheduledEventDataProvider;

    /// <summary>Returns the buttons of the bottom bar, or null without an event. Before the event starts there are no ranks or rewards.</summary>
    public static List<UiActionButtonType>? GetActionButtonsForState(ScheduledEventState state)
    {
        // The feature flag only adds or removes the history button; the state decides about the
        // others.
        bool hasHistory = Data.FeatureFlagDataProvider.ScheduledEventHistoryEnabled();
        return state switch
        {
            ScheduledEventState.Upcoming => hasHistory ? m_actionButtonsPreEvent : m_actionButtonsPreEventNoHistory,
            ScheduledEventState.Running or ScheduledEventState.Ended => hasHistory ? m_actionButtonsActiveEvent : m_actionButtonsActiveEventNoHistory,
            _ => null,
        };
    }

    /// <summary>Opens the tab, or the event's own tab if the requested one is not available.</summary>
    public void OpenTab(ScheduledEventTabType tab)
    {
        // Find may return another tab than the requested one, so everything below uses its result
        // and not the parameter.
        var (type, button, titleKey) = Find(tab);
        // The button is marked before the early return. If an unavailable tab is requested while
        // the event's tab is open, the bar still goes back to the event's button.
        ActionBar?.SelectedAction = button;
        if (type == m_selectedTab) return;
        // The list of past runs is requested only on a real change to the history, not when its
        // button is pressed again.
        if (type == ScheduledEventTabType.History) RequestHistory(Events.GetStaticEventId() ?? "");
        m_tabEvent.SetActive(type == ScheduledEventTabType.Event);
        m_tabRewards.SetActive(type == ScheduledEventTabType.Rewards);
        m_tabLeaderBoard.SetActive(type == ScheduledEventTabType.LeaderBoard);
        m_tabHistory.SetActive(type == ScheduledEventTabType.History);
        m_dialog.SetTopBarTitle(titleKey, localize: true);
        // The field is set before the view model. OnViewModelChanged then finds both equal and
        // does not open the tab a second time.
        m_selectedTab = type;
        ViewModel.SelectedTab = type;
        // This reads m_selectedTab, so it must follow the assignment above.
        UpdateTopContentBackground();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // An id of 0 means that there is no event, so the screen has nothing to show and closes.
        if (Events.GetUniqueId() == 0)
        {
            DialogManager?.GoBack();
            return;
        }
        m_eventName.Value = Events.GetLocalizedEventName(Events.GetEventId() ?? "");
        UpdateTopContentBackground();
        m_dialog.SetActionButtons(GetActionButtonsForState(Events.GetState()));
        // The state can change while the screen is open. If the leaderboard is open and the state
        // becomes Upcoming, its button is gone and the event's tab takes over. Invalid is left
        // alone, because the first tab is opened by AddListeners.
        if (m_selectedTab != ScheduledEventTabType.Invalid && !IsOffered(m_selectedTab)) OpenTab(ScheduledEventTabType.Event);
    }

    public void UpdateTopContentBackground()
    {
        // The pattern covers both states, so the history hides the rank in either of them.
        bool hasRank = m_selectedTab != ScheduledEventTabType.History && Events.GetState() is ScheduledEventState.Running or ScheduledEventState.Ended;
        m_totalRankElement.SceneObject.SetActive(hasRank);
        if (hasRank) m_totalRankElement.SetData(Events.GetLeague(), Events.GetOwnTotalLeaderBoardRank(), UiScheduledEventRankElement.RankType.Total);
    }

    protected override void OnWake()
    {
        base.OnWake();
        // The context is built at each call from the selection of that moment. ApplyContext can
        // turn it back into the same tab, stage, league and past run.
        m_dialog.GetCurrentPage = () => new ScheduledEventContext
        {
            m_tabToShow = m_selectedTab,
            m_stageToShow = ViewModel.SelectedStage,
            m_leagueToShow = ViewModel.SelectedLeague,
            m_historyStartTimeToShow = ViewModel.SelectedHistoryStartTime,
        };
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_totalRankElement.SetClickCallback(OnTotalRankClick);
    }

    protected override void AddListeners()
    {
        // The context comes first, because the stage check and OpenTab below read the selection
        // from the view model.
        ApplyContext();
        base.AddListeners();
        // This is added before the early return, so that RemoveListeners has its counterpart even
        // without an event.
        ExecuteAction.AddListener(OnExecuteActionButton);
        long run = Events.GetUniqueId();
        if (run == 0) return;               // The first refresh closes the dialog.
        ScheduledEventService.GlobalPlayerData(run);
        int stage = ViewModel.SelectedStage;
        // The index may equal the number of stages, which stands for the total ranking and has no
        // stage to request. With five stages, 0 to 4 send a request and 5 does not.
        if (Events.IsRunning() && stage >= 0 && stage < Events.GetStageCount()) ScheduledEventService.StagePlayerData(run, Events.GetUniqueStageId(stage));
        m_dialog.SetActionButtons(GetActionButtonsForState(Events.GetState()));
        // A selection of Invalid matches no entry of s_tabs, so it opens the event's tab.
        OpenTab(ViewModel.SelectedTab);
    }

    protected override void RemoveListeners()
    {
        ExecuteAction.RemoveListener(OnExecuteActionButton);
        base.RemoveListeners();
    }

    protected override void OnViewModelChanged()
    {
        if (ViewModel.SelectedTab != ScheduledEventTabType.Invalid && ViewModel.SelectedTab != m_selectedTab) OpenTab(ViewModel.SelectedTab);
    }

    /// <summary>
    /// IsOffered is true only for a tab that s_tabs contains, so FindIndex cannot return -1 here.
    /// Index 0 is the fallback, which is why the event's tab must stay first.
    /// </summary>
    static (ScheduledEventTabType Tab, UiActionButtonType Button, string TitleKey) Find(ScheduledEventTabType tab) =>
        s_tabs[IsOffered(tab) ? Array.FindIndex(s_tabs, entry => entry.Tab == tab) : 0];

    static bool IsOffered(ScheduledEventTabType tab) =>
        GetActionButtonsForState(Events.GetState()) is { } buttons && Array.Exists(s_tabs, entry => entry.Tab == tab && buttons.Contains(entry.Button));

    void RequestHistory(string eventId) => ScheduledEventService.HistoryTimeframes(eventId);

    /// <summary>
    /// Without a context of this type the view model keeps its selection.
    /// </summary>
    void ApplyContext()
    {
        if (LocalContext is not ScheduledEventContext context) return;
        int stage = context.m_stageToShow < 0 ? ViewModel.SelectedStage : context.m_stageToShow;
        int league = context.m_leagueToShow < 0 ? ViewModel.SelectedLeague : context.m_leagueToShow;
        // Points and rank are read for the stage and league resolved above. A context without a
        // league gets the total rank, one with a league gets the rank in that stage and league. A
        // negative history time becomes 0.
        ViewModel.SetData(
            context.m_tabToShow == ScheduledEventTabType.Invalid ? ViewModel.SelectedTab : context.m_tabToShow, stage, league,
            Events.GetCurrentMilestonePoints(stage, league),
            context.m_leagueToShow < 0 ? Events.GetOwnTotalLeaderBoardRank() : Events.GetOwnLeaderBoardRank(stage, league),
            Math.Max(0, context.m_historyStartTimeToShow));
    }

    void OnExecuteActionButton(UiActionButtonType button)
    {
        // Without a match, Array.Find returns a default tuple. The test for Invalid filters it out
        // and relies on Invalid being the enum's zero value, so buttons of other screens are
        // ignored.
        if (Array.Find(s_tabs, entry => entry.Button == button) is { Tab: not ScheduledEventTabType.Invalid } found) OpenTab(found.Tab);
    }

    bool OnTotalRankClick(UiButton button)
    {
        // The number of stages as index selects the total ranking: with five stages, 5 is stored.
        // The tab is not opened here; that follows from the change of the view model.
        ViewModel.SetData(ScheduledEventTabType.LeaderBoard, Events.GetStageCount(), Events.GetLeague(),
            ViewModel.AchievedPoints, ViewModel.Rank, ViewModel.SelectedHistoryStartTime);
        return true;
    }
}
