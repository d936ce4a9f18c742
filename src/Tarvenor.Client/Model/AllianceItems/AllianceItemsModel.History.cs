namespace Tarvenor.Model.AllianceItems;

/// <summary>Who bought and supplied what. The history is loaded page by page.</summary>
public sealed partial class AllianceItemsModel
{
    readonly List<Resp.AllianceShopHistory> m_history = new(50);
    readonly HashSet<long> m_historyIds = [];

    [Inject] public AllianceShopHistoryChangedSignal ShopHistoryChangedSignal { get; set; }

    /// <summary>On the server, when the first page was loaded. With the last page it becomes the number of loaded entries, because the server drops
    /// the oldest ones for new purchases.</summary>
    public int TotalHistoryCount { get; private set; }
    /// <summary>-1 before the first page. The next page begins after it.</summary>
    public int LastHistoryIndexFetched { get; private set; } = -1;
    public int CachedHistoryCount => m_history.Count;

    /// <summary>The first page starts the history anew. Pages may overlap when purchases were made in between.
    /// A page that does not continue the history was requested before it was cleared, and is dropped.</summary>
    public void UpdateHistory(Resp.AllianceShopHistoryList page)
    {
        if (page.offset == 0) ClearHistory();
        if (page.offset != LastHistoryIndexFetched + 1) return;
        if (m_history.Count == 0) TotalHistoryCount = page.totalCount;
        m_history.AddRange(page.history.Where(entry => m_historyIds.Add(entry.id)));
        LastHistoryIndexFetched = page.offset + page.history.Count - 1;
        if (LastHistoryIndexFetched >= page.totalCount - 1) TotalHistoryCount = m_history.Count;
        ShopHistoryChangedSignal.Dispatch();
    }

    public void ClearHistory()
    {
        (TotalHistoryCount, LastHistoryIndexFetched) = (0, -1);
        m_historyIds.Clear();
        m_history.Clear();
    }

    public List<Resp.AllianceShopHistory> GetHistory() => m_history;
    public Resp.AllianceShopHistory GetHistoryByIndex(int index) => m_history[index];
}
