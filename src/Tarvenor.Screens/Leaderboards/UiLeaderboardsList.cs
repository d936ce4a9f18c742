/*
 * Loads one leaderboard in two stages. Refresh asks for the number of ranks, and EndMetaRequest
 * then fills the list with that many entries, which hold only an index, and uncovers them. The
 * data of the rows follows in parts: RequestMissingRows lets the data provider work out what the
 * visible range lacks, both on scrolling and after each change of the list data. While a request
 * for the count is outstanding, no rows are requested.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Model.Leaderboards;
using Tarvenor.Net;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Leaderboards;

/// <summary>One leaderboard of the world's players or alliances. It first requests the number of ranks, and hides its rows until the answer.</summary>
public sealed class UiLeaderboardsList : UiGenericLeaderboardListBase
{
    [Authored] public UiResetScrollbar m_scrollerResetter;
    [Authored] public CanvasGroup m_listCanvas;
    /// <summary>Shown instead of the rows if the request has failed.</summary>
    [Authored] public SceneObject m_failureHint;
    [Authored] public UiButton m_retryButton;

    UiLeaderboardType m_currentLeaderboardType = UiLeaderboardType.ByPower;
    UiLeaderboardContext m_currentLeaderboardContext = UiLeaderboardContext.Players;
    /// <summary>
    /// Each Refresh adds one, and each answer or failure must take exactly one away. If one were
    /// missed, the rows would stay hidden and WaitingForMeta would block their requests.
    /// </summary>
    int m_pendingMetaRequests;

    [Inject] public ILeaderboardsService LeaderboardsService { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public ShowLoadingIndicatorSignal LoadingIndicatorSignal { get; set; }
    [Inject] public LeaderboardsDataModelListChangedSignal LeaderboardsDataModelListChangedSignal { get; set; }

    public UiLeaderboardType CurrentLeaderboardType => m_currentLeaderboardType;
    public UiLeaderboardContext CurrentLeaderboardContext => m_currentLeaderboardContext;
    public bool WaitingForMeta => m_pendingMetaRequests > 0;

    public void SetData(UiLeaderboardType type, UiLeaderboardContext context)
    {
        (m_currentLeaderboardType, m_currentLeaderboardContext) = (type, context);
        Refresh();
    }

    /// <summary>Reloads the leaderboard from its top.</summary>
    public void Refresh()
    {
        m_pendingMetaRequests++;
        ShowRows(false);
        m_failureHint.SetActive(false);
        LoadingIndicatorSignal.Dispatch(true, IndicatorHandleType.WaitingForResponse);
        // An answer, a null answer and a failure all end in EndMetaRequest, which keeps the count
        // balanced. A null answer counts as a failure.
        AnswerWatch.Run<Resp.LeaderBoardInfoResponse>(LeaderboardsService.ServiceName, Model.Leaderboards.LeaderboardsService.METHOD_META,
            () => LeaderboardsService.Meta(m_currentLeaderboardContext, m_currentLeaderboardType),
            info => EndMetaRequest(info != null), _ => EndMetaRequest(isAnswered: false));
    }

    protected override void SendLeaderboardRequest(int offset, int count) => RequestMissingRows(offset, count);

    protected override void OnVisibleRangeChanged(int offset, int count)
    {
        base.OnVisibleRangeChanged(offset, count);
        RequestMissingRows(offset, count);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_retryButton.SetClickCallback(_ =>
        {
            Refresh();
            return true;
        });
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        LeaderboardsDataModelListChangedSignal.AddListener(OnListChanged);
    }

    /// <summary>Does nothing, because the dialog has already asked for the rows, and the gallery answers at once.</summary>
    protected override void BeginAnew() { }

    protected override void RemoveListeners()
    {
        LeaderboardsDataModelListChangedSignal.RemoveListener(OnListChanged);
        base.RemoveListeners();
    }

    /// <summary>Ignores answers to earlier requests, because the player may have switched to another leaderboard.</summary>
    void EndMetaRequest(bool isAnswered)
    {
        // With two requests open, the first answer lowers the count from 2 to 1 and stops here.
        // The second brings it to 0 and fills the list for the leaderboard selected by then.
        if (--m_pendingMetaRequests > 0) return;
        LoadingIndicatorSignal.Dispatch(false, IndicatorHandleType.WaitingForResponse);
        // The list may be gone when the answer arrives, so the indicator is switched off before
        // this check and the list's own objects are touched only after it.
        if (!this.Exists()) return;
        m_failureHint.SetActive(!isAnswered);
        if (!isAnswered) return;
        BeginRefill();
        long total = Data.LeaderboardsDataProvider.GetLeaderboardTotalEntryCount(m_currentLeaderboardType, m_currentLeaderboardContext);
        // The entries carry the indexes 0 to total - 1, and a row looks up its data when it is
        // drawn.
        for (int i = 0; i < total; i++) AddEntry(new UiIndexedListEntryData(i));
        EndRefill();
        m_scrollerResetter.Reset();
        ShowRows(true);
        ProcessLeaderboardEvent();
    }

    void ShowRows(bool show)
    {
        // The rows become transparent but stay active, so the pointer has to be switched off along
        // with them.
        m_listCanvas.Alpha = show ? 1 : 0;
        m_listCanvas.BlocksPointer = show;
    }

    /// <summary>The rows may belong to the previous leaderboard, whose request blocked those for this one.</summary>
    void OnListChanged(int first, int last)
    {
        ProcessLeaderboardEvent();
        RequestMissingRows(EntryOffset, NumVisibleObjectsRequired);
    }

    void RequestMissingRows(int offset, int count)
    {
        // A range turned away here is not queued. The next scroll or list change asks again with
        // the range visible then.
        if (WaitingForMeta || LeaderboardsService.IsListRequestPending) return;
        var (type, context) = (m_currentLeaderboardType, m_currentLeaderboardContext);
        if (Data.LeaderboardsDataProvider.GetRequiredRequestRange(type, context, offset, count, out int start, out int required))
            LeaderboardsService.List(context, type, start, required);
    }
}
