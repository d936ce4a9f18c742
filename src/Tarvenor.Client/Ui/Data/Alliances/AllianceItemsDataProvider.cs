/*
 * Passes questions about the alliance's shop on to AllianceItemsModel and keeps no state, so
 * counts and entries change as the model does.
 */
using Tarvenor.Model.AllianceItems;

namespace Tarvenor.Ui.Data.Alliances;

/// <summary>Reads the stock and the history of the alliance's shop.</summary>
public sealed class AllianceItemsDataProvider : IAllianceItemsDataProvider
{
    [Inject] public AllianceItemsModel AllianceItemsModel { get; set; }

    public int TotalHistoryCount => AllianceItemsModel.TotalHistoryCount;
    public int LastHistoryIndexFetched => AllianceItemsModel.LastHistoryIndexFetched;
    public int CachedHistoryCount => AllianceItemsModel.CachedHistoryCount;
    /// <summary>
    /// An item that the model does not know counts as 0 in stock.
    /// </summary>
    public int GetAvailableAmount(string itemId) => AllianceItemsModel.GetItem(itemId)?.amount ?? 0;
    public IReadOnlyList<string> GetAvailableItemTypes() => AllianceItemsModel.GetAvailableItemTypes();
    public Resp.AllianceShopHistory GetHistoryByIndex(int index) => AllianceItemsModel.GetHistoryByIndex(index);
    /// <summary>
    /// Acts on the model itself, not on a copy, so others who read that model are affected too.
    /// </summary>
    public void ClearHistory() => AllianceItemsModel.ClearHistory();
}
