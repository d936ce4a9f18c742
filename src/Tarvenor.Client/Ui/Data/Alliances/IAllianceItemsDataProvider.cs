namespace Tarvenor.Ui.Data.Alliances;

/// <summary>What the alliance's shop has, and who bought and supplied what. The history comes page by page.</summary>
public interface IAllianceItemsDataProvider
{
    /// <summary>On the server.</summary>
    int TotalHistoryCount { get; }
    /// <summary>-1 before the first page.</summary>
    int LastHistoryIndexFetched => -1;
    int CachedHistoryCount { get; }
    int GetAvailableAmount(string itemId);
    IReadOnlyList<string> GetAvailableItemTypes();
    /// <param name="index">Below `CachedHistoryCount`.</param>
    Resp.AllianceShopHistory GetHistoryByIndex(int index);
    void ClearHistory();
}
