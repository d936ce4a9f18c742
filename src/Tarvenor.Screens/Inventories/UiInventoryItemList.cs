using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>The rows of the inventory: items that the player owns or can buy, and that fit its purpose.</summary>
public sealed class UiInventoryItemList : UiList, IItemList
{
    /// <summary>All items of the category, unfiltered.</summary>
    readonly List<Resp.ItemData> m_items = [];
    readonly List<string> m_shown = [];
    UiItemCategory m_lastCategory;
    /// <summary>False until the category is shown for the first time.</summary>
    bool m_keepScrollPosition;

    [Authored] public ScrollView m_scrollView;
    [Authored] public SceneObject m_noItemsInfo;
    [Authored] public UiInventoryItemDetails m_details;

    /// <summary>Created on first use, because the data providers are not injected earlier.</summary>
    InventoryShelf Shelf => field ??= new(Data, SelectionModel);

    public string GetItemId(int index) => m_shown.ElementAtOrDefault(index) ?? "";

    public void RebuildList() => NotifyDirty();

    /// <summary>Refreshes the buttons, which depend on the remaining time.</summary>
    public void RefreshRows()
    {
        foreach (var row in m_activeEntryObjects) row.NotifyDirty();
        m_details.NotifyDirty();
    }

    /// <summary>Refills the list for another category and scrolls to its top.</summary>
    public void Restart()
    {
        m_keepScrollPosition = false;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        ExtractCurrentItems();
        // stocks change every second, which matters only to a list of missing materials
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

    /// <summary>After a visit to the shop, the player finds the list as he has left it.</summary>
    protected override void AddListeners()
    {
        base.AddListeners();
        m_keepScrollPosition = DialogManager is { GoingBack: true };
    }

    protected override void OnDisabled()
    {
        m_lastCategory = UiItemCategory.Invalid;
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

    /// <summary>Keeps the selected item selected. If it is gone, selects the next one.</summary>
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

    /// <summary>Scrolls to the top, or to the first chest that needs no key.</summary>
    void UpdateScrollPosition()
    {
        m_scrollView.Stop();
        m_scrollView.VerticalPosition = 1;
        int first = Math.Max(0, m_shown.FindIndex(Shelf.OpensAtOnce));
        if (first > 0) EnsureThatEntryIsFullyVisible(m_scrollView, first);
        SetSelectedEntry(first, notify: true);
    }
}
