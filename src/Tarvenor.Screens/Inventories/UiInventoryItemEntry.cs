/*
 * Shows the item at the row's index and offers at most one way to act on it: use, instant purchase
 * or multibuy. The row stores no item of its own but asks the list by index, so a refill can put
 * another item into the same row. `m_shown` holds what the last completed update displayed, which
 * tells a changed amount from a changed item.
 */
using Tarvenor.Model.Items;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Obelisks;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>A row with an item, its amount, and a button to use or buy it. The actions are in `UiInventoryItemEntry.Use.cs`.</summary>
public partial class UiInventoryItemEntry : UiListEntry
{
    [Inject] public ItemOrders Orders { get; set; }
    [Inject] public UiUseItemSignal UseItemSignal { get; set; }
    [Inject] public ObeliskUtils ObeliskUtils { get; set; }

    /// <summary>The work that speed-ups would shorten.</summary>
    [Authored] public UiInventoryProgress? m_progress;
    [Authored] public UiItemSlot m_icon;
    [Authored] public UiInstantButton m_btInstant;
    /// <summary>Only in rows that can show crafting materials.</summary>
    [Authored] public UiInventoryCraftingMaterialMultibuyButton? m_multibuyButton;
    [Authored] public UiButton m_btUse, m_btEntry;
    [Authored] public ButtonPart m_btUseLook;

    /// <summary>To see whether the amount has changed or the row shows another item.</summary>
    (string Item, int Amount) m_shown;

    /// <summary>
    /// The row works only in a list that implements `IItemList`; in another one the cast throws.
    /// </summary>
    public IItemList ItemList => (IItemList)List;
    /// <summary>
    /// Looked up anew on each read, so code that waits for an answer must keep the id in a local
    /// variable.
    /// </summary>
    public string ItemId => ItemList.GetItemId(Index);

    /// <summary>Crafting materials are counted among the city's resources.</summary>
    int Amount => IsMaterial
        ? (int)Math.Min(int.MaxValue, Data.CityResourcesDataProvider.GetValue(Data.ItemsDataProvider.GetResourceType(ItemId)))
        : Data.ItemsDataProvider.GetAvailableAmount(ItemId);
    bool IsMaterial => Data.ItemsDataProvider.GetItemCategory(ItemId) == UiItemCategory.CraftingMaterials;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        string item = ItemId;
        if (item == "") return;
        var items = Data.ItemsDataProvider;
        int amount = Amount;
        if (amount == 0 && !items.IsBuyable(item))
        {
            // An item that has run out and can't be bought has nothing to offer. The list is asked
            // to rebuild, and the row keeps its old look until then.
            ItemList.RebuildList();
            return;
        }
        if (IsMaterial) m_icon.SetResource(items.GetResourceType(item), amount);
        else m_icon.SetItem(item, amount);
        // Runs only if the row still shows the same item: going from 5 to 3 is animated, but a
        // switch from 5 of one item to 3 of another is not. On the first update `m_shown.Item` is
        // null, so nothing runs either.
        if (item == m_shown.Item && m_icon.m_itemCount is { } count) ItemAnimator?.StartNumberChangeAnimation(count.SceneObject, m_shown.Amount, amount);
        // Must follow the animation, which needs the previous amount.
        m_shown = (item, amount);

        bool isUsable = IsUsable;
        m_btUse.SceneObject.SetActive(isUsable);
        // Use comes before purchase: an item that is both usable and buyable shows only the use
        // button. Otherwise `IsMaterial` chooses between the instant and the multibuy button.
        m_btInstant.SceneObject.SetActive(!isUsable && items.IsBuyable(item) && !IsMaterial);
        m_multibuyButton?.SceneObject.SetActive(!isUsable && items.IsBuyable(item) && IsMaterial);
        m_multibuyButton?.SetItemId(item);
        m_btUse.SetOrder(ItemOrders.KeyOf(item));
        m_btInstant.m_button.SetOrder(ItemOrders.KeyOf(item));
        if (isUsable) m_btUseLook.Caption!.Value = GetUseButtonLabel();
        m_btInstant.SetCost(items.GetCost(item, UiResourceType.Ankh, UiItemStoreType.Default), 0, includeRequiredResources: false);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The question uses the same `KeepsWhatItBuys` test as `OnBtInstant`, so that it announces
        // what the click will do: keep the item or use it at once.
        m_btInstant.SetSuccessClickCallback(OnBtInstant,
            () => KeepsWhatItBuys(ItemId) ? UiTextTools.DescribeItemPurchase(ItemId) : UiTextTools.DescribeItemUse(ItemId));
        m_btUse.SetClickCallback(OnBtUse);
        m_btEntry.SetClickCallback(OnBtEntry);
        UpdateEventType(UiLogicEventType.ItemData | UiLogicEventType.CityResources);
    }

    /// <summary>Only the selected row has a yellow button.</summary>
    protected override void OnSelectedStateChanged(bool selected) => m_btUseLook.Kind = selected ? ButtonKind.Yellow : ButtonKind.DarkBlue;

    protected override void OnDataChanged() => NotifyDirty();

    public string GetUseButtonLabel()
    {
        // Tested first, because a chest can pass too: 3 chests with a dependency read "select",
        // while 3 without one get the open label with the number 3, matching `OnBtUse`, which
        // opens them together.
        if (CanEnterUseMultipleMode()) return UiTextTools.Localize("base.ui.select");
        return Data.ItemsDataProvider.GetItemCategory(ItemId) is UiItemCategory.BoostChest or UiItemCategory.Chest
            ? UiTextTools.Localize("base.ui.open_chest_btn", true, Data.ItemsDataProvider.GetAvailableAmount(ItemId)) : UiTextTools.Localize(
                "base.ui.use_item_btn");
    }
}
