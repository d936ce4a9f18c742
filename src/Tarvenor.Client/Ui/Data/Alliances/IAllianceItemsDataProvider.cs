namespace Tarvenor.Ui.Data.Alliances;

/// What the alliance's shop has, and who bought and supplied what. The history comes page by page.
public interface IAllianceItemsDataProvider
{
    /// On the server.
    int TotalHistoryCount { get; }
    /// -1 before the first page.
    int LastHistoryIndexFetched => -1;
    int CachedHistoryCount { get; }
    int GetAvailableAmount(string itemId);
    List<string> GetAvailableItemTypes();
    /// <param name="index">Below `CachedHistoryCount`.</param>
    Resp.AllianceShopHistory GetHistoryByIndex(int index);
    void ClearHistory();
}
