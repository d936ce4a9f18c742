/*
 * Fills the details panel for the item that the list hands to `SetItem`. `UpdateContent` takes one
 * of two paths, because crafting materials have a rarity and are counted among the city's
 * resources, while other items have their own stock. Outcome, contents and buttons are then set
 * for both. Buying goes through `Orders`, but using is left to the item's row, which also decides
 * whether the use button is visible and what it says.
 */
using Tarvenor.Model.Items;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Describes the selected item, its effect and its possible contents, with buttons to use it and to buy one.</summary>
public sealed class UiInventoryItemDetails : UiServerDrivenView
{
    /// <summary>Two lines.</summary>
    const int MOST_CONTENTS = 8;

    /// <summary>
    /// Empty while nothing is selected; the list passes "" for an index outside its rows.
    /// </summary>
    string m_itemId = "";
    /// <summary>
    /// Null if the selection has no inventory row. The use button is then hidden and the outcome
    /// gets no progress.
    /// </summary>
    UiInventoryItemEntry? m_entry;

    [Inject] public ItemOrders Orders { get; set; }

    /// <summary>The sections above and below the purpose.</summary>
    [Authored] public SceneObject m_about, m_offer;
    [Authored] public UiItemSlot m_item;
    [Authored] public Text m_rarity, m_owned, m_description;
    [Authored] public StatPart m_outcome;
    [Authored] public SceneObject m_contentsSection;
    [Authored] public UiRewardList m_contents;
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
        m_about.SetActive(m_itemId != "");
        m_offer.SetActive(m_itemId != "");
        // Everything below looks the item up by its id, so an empty one must stop here. The old
        // texts stay in place, but their sections are hidden.
        if (m_itemId == "") return;
        var items = Data.ItemsDataProvider;
        bool isMaterial = items.GetItemCategory(m_itemId) == UiItemCategory.CraftingMaterials;
        m_rarity.SceneObject.SetActive(isMaterial);
        if (isMaterial) ShowMaterial(items.GetResourceType(m_itemId));
        else ShowItem();
        m_outcome.ShowOutcome(m_itemId, count: 1, m_entry?.m_progress);
        // An item without data or without rewards gives an empty list, which hides the contents
        // section.
        ShowContents(Data.StartupDataModel.GetItem(m_itemId)?.rewards ?? []);

        // Crafting materials get no instant purchase here even if they can be bought; their row
        // has the multibuy button for that.
        m_btBuy.SceneObject.SetActive(items.IsBuyable(m_itemId) && !isMaterial);
        m_btBuy.SetCost(items.GetCost(m_itemId, UiResourceType.Ankh, UiItemStoreType.Default), 0, includeRequiredResources: false);
        m_btBuy.m_button.SetOrder(ItemOrders.KeyOf(m_itemId));
        m_btUse.SetOrder(ItemOrders.KeyOf(m_itemId));
        bool isUsable = m_entry is { IsUsable: true };
        m_btUse.SceneObject.SetActive(isUsable);
        // `isUsable` is false for a null row, so `m_entry` is set whenever the label is read.
        if (isUsable) m_btUseLook.Caption!.Value = m_entry!.GetUseButtonLabel();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Set only once: the callbacks read `m_itemId` and `m_entry` when they run, and so follow
        // the current selection.
        m_btBuy.SetSuccessClickCallback(OnBtBuy, () => UiTextTools.DescribeItemPurchase(m_itemId));
        m_btUse.SetClickCallback(button => m_entry?.OnBtUse(button) ?? false);
        UpdateEventType(UiLogicEventType.ItemData | UiLogicEventType.CityResources | UiLogicEventType.OneSecondUpdate);
    }

    void ShowItem()
    {
        // The slot gets 0 as its amount, since the stock is written to `m_owned`.
        m_item.SetItem(m_itemId, 0);
        m_description.Value = UiTextTools.GetItemDescription(m_itemId);
        ShowOwned(Data.ItemsDataProvider.GetAvailableAmount(m_itemId));
    }

    void ShowMaterial(UiResourceType material)
    {
        var rarity = Data.StartupDataModel.GetResourceRarity(material);
        m_item.SetResource(material, 0);
        (m_rarity.Value, m_rarity.Color) = (UiTextTools.GetLocalizedRarity(rarity), Theme.Of(rarity));
        // The key contains the name of the enum member, so renaming a `UiResourceType` member also
        // needs a renamed text.
        m_description.Value = UiTextTools.Localize($"base.tooltips.CRAFTING_{material}_CONTENTS");
        ShowOwned((long)Data.CityResourcesDataProvider.GetValue(material));
    }

    void ShowOwned(long amount) => m_owned.Value = UiTextTools.Fill("base.label.you_own_x", UiTextTools.FormatResourceValue(amount));

    /// <summary>The guardian for whom the player seeks material takes the room of the contents.</summary>
    void ShowContents(List<Resp.Reward> rewards)
    {
        bool isShown = rewards.Count > 0 && Data.StateModel.InventoryContext != UiInventoryContext.GuardianMaterial;
        m_contentsSection.SetActive(isShown);
        // Of 11 rewards, the first 8 are listed. A hidden list keeps its old rewards until it is
        // shown again.
        if (isShown) m_contents.SetRewards([.. rewards.Take(MOST_CONTENTS)]);
    }

    bool OnBtBuy(UiButton button) => Orders.Buy(m_itemId);
}
