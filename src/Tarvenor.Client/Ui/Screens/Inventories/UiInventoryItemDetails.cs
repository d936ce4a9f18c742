/*
 * Shows the chosen item with its owned amount and offers to buy or use it. SetItem stores the id
 * and the row and marks the view dirty; UpdateContent then fills everything from the data
 * providers. Buying goes to ItemsService by id, while using is handed to the row.
 */
using Tarvenor.Model.Items;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;

namespace Tarvenor.Ui.Screens.Inventories;

/// Tells all about the chosen item, and sells one more of it.
public sealed class UiInventoryItemDetails : UiServerDrivenView
{
    /// <summary>
    /// Empty means that nothing is chosen; the content is hidden then.
    /// </summary>
    string m_itemId = "";
    UiInventoryItemEntry? m_entry;

    [Inject] public IItemsService ItemsService { get; set; }

    [Authored] public SceneObject m_content;
    [Authored] public UiItemSlot m_item;
    [Authored] public Text m_owned;
    [Authored] public UiInstantButton m_btBuy;
    [Authored] public UiButton m_btUse;
    [Authored] public ButtonPart m_btUseLook;

    /// <param name="entry">Its row, which knows how to use it.</param>
    public void SetItem(string itemId, UiInventoryItemEntry? entry)
    {
        (m_itemId, m_entry) = (itemId, entry);
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_content.SetActive(m_itemId != "");
        if (m_itemId == "") return;
        var items = Data.ItemsDataProvider;
        bool isMaterial = items.GetItemCategory(m_itemId) == UiItemCategory.CraftingMaterials;
        if (isMaterial) m_item.SetResource(items.GetResourceType(m_itemId), 0);
        else m_item.SetItem(m_itemId, 0);
        // Materials are counted among the city's resources, other items in the item data. The cast
        // drops fractions, so 12.7 counts as 12.
        long owned = isMaterial ? (long)Data.CityResourcesDataProvider.GetValue(items.GetResourceType(m_itemId)) : items.GetAvailableAmount(m_itemId);
        m_owned.Value = UiTextTools.Fill("base.label.you_own_x", UiTextTools.FormatResourceValue(owned));
        m_btBuy.SceneObject.SetActive(items.IsBuyable(m_itemId) && !isMaterial);
        m_btBuy.SetCost(items.GetCost(m_itemId, UiResourceType.Ankh, UiItemStoreType.Default), 0, includeRequiredResources: false);
        // Also false without a row, so the row is only asked for its label when there is one.
        bool isUsable = m_entry is { IsUsable: true };
        m_btUse.SceneObject.SetActive(isUsable);
        if (isUsable) m_btUseLook.Caption!.Value = m_entry!.GetUseButtonLabel();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btBuy.SetSuccessClickCallback(OnBtBuy);
        // The row is read at the moment of the click, so one callback, set once, serves whatever
        // SetItem chose last.
        m_btUse.SetClickCallback(button => m_entry?.OnBtUse(button) ?? false);
        UpdateEventType(UiLogicEventType.ItemData | UiLogicEventType.CityResources);
    }

    bool OnBtBuy(UiButton button)
    {
        ItemsService.Buy(m_itemId, useDiscount: false);
        return true;
    }
}
