/*
 * Builds and runs one row of the teleport card for an item effect. Build creates the row and fills
 * the component's fields; the dialog then calls SetCallbacks for the clicks, and Show on each
 * content update for the amount, the price and the visible button. The item is looked up from
 * m_effect, so that field must be set before ItemId is read. The card's owner can put further
 * buttons into m_buttons and switches those itself.
 */
using Tarvenor.Model.Teleports;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Teleports;

/// <summary>One teleport item in the teleport card: how many the player owns, and the button that uses one or buys one.</summary>
public sealed class TeleportOffer : Component
{
    const float BUTTON_WIDTH = 232;

    [Authored] public UiItemEffectType m_effect;
    [Authored] public RowPart m_row;
    [Authored] public UiItemSlot m_item;
    [Authored] public Text m_description, m_ownAmountText;
    [Authored] public UiButton m_useButton;
    [Authored] public UiInstantButton m_instantButton;

    /// <summary>The column for further buttons, of which one at a time is shown.</summary>
    [Authored] public SceneObject m_buttons;

    /// <summary>
    /// Looked up on every read, so texts, prices and clicks follow the item that the data gives for
    /// the effect at that moment.
    /// </summary>
    public string ItemId => UiView.Data.ItemsDataProvider.GetAnyItemIdWithEffect(m_effect);

    public static TeleportOffer Build(SceneObject parent, UiItemEffectType effect)
    {
        var row = parent.Row(name: effect.ToString());
        var line = row.SceneObject;
        var icon = line.GameIcon(Theme.Row72);
        var texts = line.Column(0, name: "Texts").Share();
        var head = texts.Line(name: "Head");
        var name = head.Text("", Theme.Heading, name: "Name");
        // The fixed width keeps the texts in place when another button is shown.
        var buttons = line.Column(name: "Buttons").Sized(width: BUTTON_WIDTH);
        return line.Add<TeleportOffer>(offer =>
        {
            offer.m_effect = effect;
            offer.m_row = row;
            offer.m_item = line.Add<UiItemSlot>(slot =>
            {
                slot.m_icon = icon;
                slot.m_name = name;
            });
            offer.m_ownAmountText = head.Text("", Theme.Label, name: "Owned");
            offer.m_description = texts.HintLines(name: "Description");
            offer.m_buttons = buttons;
            offer.m_useButton = CardFrame.Button(buttons, ButtonKind.Yellow, "base.label.use");
            offer.m_instantButton = ItemHead.InstantButton(buttons, "");
        });
    }

    /// <param name="obstacle">Why the item cannot be used now; it replaces the description and the buttons. Empty if it can.</param>
    public void Show(string obstacle = "")
    {
        var items = UiView.Data.ItemsDataProvider;
        int owned = items.GetAvailableAmount(ItemId);
        m_item.SetItem(ItemId, 0);
        m_row.Closed = obstacle != "";
        m_description.Value = obstacle != "" ? obstacle : UiTextTools.GetItemDescription(ItemId);
        m_ownAmountText.Value = UiTextTools.Fill("base.label.you_own_x", UiTextTools.FormatItemCount(owned));
        // At most one of the two buttons shows: owning 3 gives the use button, owning 0 the buy
        // button, and an obstacle hides both.
        m_useButton.SceneObject.SetActive(obstacle == "" && owned > 0);
        m_instantButton.SceneObject.SetActive(obstacle == "" && owned < 1);
        m_instantButton.SetCost(items.GetCost(ItemId, UiResourceType.Ankh, UiItemStoreType.Default), 0, includeRequiredResources: false);
    }

    /// <param name="use">Gets the item's id.</param>
    /// <param name="tooPoor">Runs before the shop opens.</param>
    public void SetCallbacks(Func<string, bool> use, UiButton.CbClick tooPoor)
    {
        m_useButton.SetClickCallback(_ => use(ItemId));
        // The use button and the instant button get the same key, as both lead to the same order.
        m_useButton.SetOrder(TeleportOrders.Key);
        // The purchase text is passed as a function, so it is made when asked for, with the item
        // of that moment.
        m_instantButton.SetSuccessClickCallback(_ => use(ItemId), () => UiTextTools.DescribeItemPurchase(ItemId));
        m_instantButton.SetFailureClickCallback(tooPoor);
        m_instantButton.m_button.SetOrder(TeleportOrders.Key);
    }
}
