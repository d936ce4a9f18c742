using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Inventories;

/// One row for each item that the player has or can buy, and that serves what the inventory is open for.
public sealed class UiInventoryItemList : UiList, IItemList
{
    /// The items of the category, before some are left out.
    readonly List<Resp.ItemData> m_items = [];
    readonly List<string> m_shown = [];
    UiItemCategory m_lastCategory;
    /// Until a shelf is shown for the first time, there is no place in it to keep.
    bool m_keepScrollPosition;

    [Authored] public ScrollView m_scrollView;
    [Authored] public SceneObject m_noItemsInfo;
    [Authored] public UiInventoryItemDetails m_details;

    /// Made when first needed: before, there is nobody to ask.
    InventoryShelf Shelf => field ??= new(Data, SelectionModel);

    public string GetItemId(int index) => m_shown.ElementAtOrDefault(index) ?? "";

    public void RebuildList() => NotifyDirty();

    /// What their buttons do depends on the time that is left.
    public void RefreshRows()
    {
        foreach (var row in m_activeEntryObjects) row.NotifyDirty();
        m_details.NotifyDirty();
    }

    /// Another shelf is to be shown, from its top.
    public void Restart()
    {
        m_keepScrollPosition = false;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        ExtractCurrentItems();
        // stocks tick all the time; only where materials are missing does it matter to the list
        bool onlyStocks = updateType.HasFlag(UiLogicEventType.CityResources) && (updateType & (UiLogicEventType.ItemData | UiLogicEventType.WasDirty)) == 0;
        if (onlyStocks && Data.StateModel.InventoryContext != UiInventoryContext.CraftingMaterialRequired) return;
        Refill();
        base.UpdateContent(updateType);
        if (!m_keepScrollPosition) UpdateScrollPosition();
        m_keepScrollPosition = true;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.ItemData | UiLogicEventType.CityResources);
    }

    protected override void OnDisabled()
    {
        (m_lastCategory, m_keepScrollPosition) = (UiItemCategory.Invalid, false);
        base.OnDisabled();
    }

    protected override void OnAfterSelectionChange(int old, int index) => m_details.SetItem(GetItemId(index), GetEntry(index) as UiInventoryItemEntry);

    void ExtractCurrentItems()
    {
        var category = UiInventory.GetItemCategory();
        if (category != UiItemCategory.Invalid && category == m_lastCategory) return;
        m_items.Clear();
        m_items.AddRange(Shelf.Extract(category));
        m_lastCategory = category;
    }

    /// The chosen item stays chosen. If it is gone, the next one takes its place.
    void Refill()
    {
        int chosen = Math.Max(0, GetSelectedIndex());
        string chosenItem = GetItemId(chosen);
        m_shown.Clear();
        foreach (var item in m_items)
            if (Shelf.IsShown(item.itemId)) m_shown.Add(item.itemId);
        BeginRefill();
        foreach (string _ in m_shown) ((UiInventoryItemEntry)AddEntry()).NotifyDirty(delayedUpdate: false);
        EndRefill();
        m_noItemsInfo.SetActive(m_shown.Count == 0);
        if (m_shown.IndexOf(chosenItem) is var place and >= 0) chosen = place;
        SetSelectedEntry(Math.Min(chosen, m_shown.Count - 1), notify: true);
    }

    /// To the top; among chests, to the first that needs no key.
    void UpdateScrollPosition()
    {
        m_scrollView.Stop();
        m_scrollView.VerticalPosition = 1;
        int first = Math.Max(0, m_shown.FindIndex(Shelf.OpensAtOnce));
        if (first > 0) EnsureThatEntryIsFullyVisible(m_scrollView, first);
        SetSelectedEntry(first, notify: true);
    }
}
