/*
 * Keeps the list as long as the provider's leaderboard and requests entries from the server. The
 * view model holds the selection: a change there clears the list, sends new requests and marks the
 * list dirty. Received pages are announced by signals and handed to ProcessLeaderboardEvent.
 * Entries carry no player data themselves; each row reads it from the provider by index, using the
 * selection exposed here.
 */
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Net;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Screens.Leaderboards;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The players of the selected league, ranked by points in a stage, in the whole event, or in a past run.</summary>
public sealed class UiScheduledEventLeaderboardList : UiGenericLeaderboardListBase
{
    [Inject] public UiScheduledEventViewModel ViewModel { get; set; }
    [Inject] public IScheduledEventService ScheduledEventService { get; set; }
    [Inject] public ScheduledEventLeaderboardReceivedSignal LeaderboardsReceivedSignal { get; set; }
    [Inject] public ScheduledEventHistoryLeaderboardReceivedSignal HistoryLeaderboardsReceivedSignal { get; set; }

    /// <summary>
    /// Decides which counts are read and which requests are sent, and tells the rows where to look
    /// up their data.
    /// </summary>
    public bool IsHistoryLeaderboard => ViewModel.SelectedTab == ScheduledEventTabType.History;
    public int Stage => ViewModel.SelectedStage;
    public int League => ViewModel.SelectedLeague;
    public long SelectedHistoryStartTime => ViewModel.SelectedHistoryStartTime;

    static IScheduledEventDataProvider Events => Data.ScheduledEventDataProvider;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int count = IsHistoryLeaderboard
            ? Events.GetHistoryLeaderboardEntryCount(SelectedHistoryStartTime, League) : Events.GetLeaderBoardEntryCount(Stage, League);
        // A rebuild is needed only when the length differs. New contents at the same length reach
        // the screen through the loop at the end.
        if (count != GetEntryCount())
        {
            BeginRefill();
            // The entries are empty placeholders, since the rows need only their index.
            for (int i = 0; i < count; i++) AddEntry(new());
            EndRefill();
        }
        else if (count == 0)
        {
            // Reached when both the provider and the list are empty, so the data is asked for.
            RequestAll();
        }
        // Limits the refresh to rows in view: with an offset of 20 and 8 rows required, entries 20
        // to 27 are marked.
        for (int i = 0; i < NumVisibleObjectsRequired; i++) SetEntryDirty(EntryOffset + i, delayedUpdate: true);
    }

    protected override void SendLeaderboardRequest(int offset, int count)
    {
        // Without a selected league there is no leaderboard to ask for.
        if (League < 0) return;
        long run = Events.GetUniqueId(), stage = Events.GetUniqueStageId(Stage);
        if (!IsHistoryLeaderboard)
        {
            // A stage id below 1 stands for the whole event, so the overall leaderboard is
            // requested.
            if (stage < 1) ScheduledEventService.GlobalLeaderboard(run, League, offset, count);
            else ScheduledEventService.StageLeaderboard(run, stage, League, offset, count);
        }
        else if (SelectedHistoryStartTime > 0)
        {
            // A past run is identified by its start time, from which its end is looked up. The
            // history tabs store 0 when there is no past run, and the check above then sends
            // nothing.
            long start = SelectedHistoryStartTime;
            ScheduledEventService.HistoryLeaderboard(Events.GetStaticEventId() ?? "", League, start, Events.GetHistoryEndTime(start), offset, count);
        }
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The one-second tick is not asked for, since nothing in this list counts down.
        UpdateEventType(UiLogicEventType.ScheduledEvent);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        ViewModel.OnDataChanged += OnViewModelChanged;
        LeaderboardsReceivedSignal.AddListener(OnLeaderboardsReceived);
        HistoryLeaderboardsReceivedSignal.AddListener(OnHistoryLeaderboardsReceived);
    }

    protected override void RemoveListeners()
    {
        // Takes off each handler that AddListeners attached. One left behind would still be called
        // while the list is not listening, and twice once it is added again.
        HistoryLeaderboardsReceivedSignal.RemoveListener(OnHistoryLeaderboardsReceived);
        LeaderboardsReceivedSignal.RemoveListener(OnLeaderboardsReceived);
        ViewModel.OnDataChanged -= OnViewModelChanged;
        base.RemoveListeners();
    }

    /// <summary>Clears the list when another leaderboard is selected.</summary>
    void OnViewModelChanged()
    {
        // Must come first, because rows look up their player by index in the current selection. It
        // also resets the length: going from 50 players to another 50 would otherwise look
        // unchanged to UpdateContent, which would skip the rebuild.
        RemoveAllEntries(setInactive: true);
        RequestAll();
        NotifyDirty();
    }

    void RequestAll()
    {
        RequestLeaderboardEntries(force: true);
        // The own rank is requested for the current event only, not for past runs.
        if (!IsHistoryLeaderboard) RequestOwnRankInfo();
    }

    void RequestOwnRankInfo()
    {
        long run = Events.GetUniqueId(), stage = Events.GetUniqueStageId(Stage);
        // Uses the same rule as the leaderboard request: an id below 1 means the whole event.
        if (stage < 1) ScheduledEventService.GlobalPlayerData(run);
        else ScheduledEventService.StagePlayerData(run, stage);
    }

    /// <summary>
    /// The page itself is not read here, because the rows take their data from the provider. The
    /// signal only tells the base class that something has arrived.
    /// </summary>
    void OnLeaderboardsReceived(Resp.ScheduledEventLeaderboard page, ServerActionType action) => ProcessLeaderboardEvent();
    void OnHistoryLeaderboardsReceived(Resp.ScheduledEventHistoryLeaderboard page, ServerActionType action) => ProcessLeaderboardEvent();
}
