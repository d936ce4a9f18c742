/*
 * Fills the pooled rows with item ids, either the goods for members or those that leaders can
 * supply, depending on IsShopItemList. Each update builds the whole list again from the data
 * providers, so a change in coins, tokens or alliance resources also refreshes the order and the
 * stock. Rows do not receive their item directly: they ask GetItemId and IsLimited with their
 * index.
 */
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Shops;

/// <summary>The items for sale: first the unlimited ones, then the alliance's stock.</summary>
public sealed class UiAllianceShopList : UiPooledList, IAllianceShopList
{
    public sealed class ListEntryData(string itemId, bool isLimited) : UiListEntryData
    {
        public readonly string m_itemId = itemId;
        public readonly bool m_isLimited = isLimited;
    }

    /// <summary>
    /// Scratch list shared by all calls of SortItems, kept to avoid a new allocation per refill.
    /// </summary>
    readonly List<Resp.ItemData> m_tempItemData = new(50);

    public bool IsShopItemList { get; set; } = true;

    /// <summary>
    /// Gives "" for an index without an entry, which the rows treat as nothing to show.
    /// </summary>
    public string GetItemId(int index) => (GetEntry(index) as ListEntryData)?.m_itemId ?? "";
    public bool IsLimited(int index) => GetEntry(index) is ListEntryData { m_isLimited: true };

    public void RebuildList()
    {
        // The old rows go at once, so items of the previous page are not shown until the refill in
        // UpdateContent.
        RemoveAllEntries(setInactive: true);
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        BeginRefill();
        if (IsShopItemList) FillItemList();
        else Add(SortItems(Data.StartupDataModel.GetAllianceShopSupplierItemsIds(), UiResourceType.AllianceToken, UiItemStoreType.AllianceSupplier));
        EndRefill();
        base.UpdateContent(updateType);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.CityResources | UiLogicEventType.AllianceResources);
    }

    void FillItemList()
    {
        // Add copies the ids into entries before the next SortItems call clears the shared list.
        // Holding both results and adding them afterwards would add the stock twice.
        Add(SortItems(Data.StartupDataModel.GetAllianceShopUnlimitedItemIds(), UiResourceType.AllianceCoin, UiItemStoreType.AllianceShop));
        var stock = Data.AllianceItemsDataProvider;
        // An item whose stock has dropped to 0 disappears from the list at the next update.
        Add(SortItems(stock.GetAvailableItemTypes().Where(item => stock.GetAvailableAmount(item) > 0),
            UiResourceType.AllianceCoin, UiItemStoreType.AllianceShop), isLimited: true);
    }

    void Add(List<Resp.ItemData> items, bool isLimited = false)
    {
        foreach (var item in items) AddEntry(new ListEntryData(item.itemId, isLimited));
    }

    /// <summary>Returns the same list instance each time.</summary>
    List<Resp.ItemData> SortItems(IEnumerable<string>? itemIds, UiResourceType resource, UiItemStoreType store)
    {
        m_tempItemData.Clear();
        // A null source counts as empty, and OfType drops ids for which GetItem finds nothing, so
        // the sort sees no nulls.
        m_tempItemData.AddRange((itemIds ?? []).Select(Data.StartupDataModel.GetItem).OfType<Resp.ItemData>());
        Data.ItemsDataProvider.SortItems(m_tempItemData, resource, store);
        return m_tempItemData;
    }
}
