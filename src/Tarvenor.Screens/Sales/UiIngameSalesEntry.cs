/*
 * Shows one offer with its badge, discount, stock and price, and lets the player buy it.
 * UiIngameSalesList assigns the item through Initialize, which only marks the row for an update,
 * and UpdateContent then reads the offer and fills the row. The callbacks are attached once in
 * OnFirstFrame and read m_itemId when they run, so they follow the row to another item.
 */
using Tarvenor.Model.Items;
using Tarvenor.Ui.Data.Shops;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Sales;

/// <summary>An item on sale. Hidden once it is sold out.</summary>
public sealed class UiIngameSalesEntry : UiListEntry
{
    [Authored] public UiItemSlot m_icon;
    [Authored] public UiInstantButton m_btInstant;
    [Authored] public Text m_availability, m_discount;
    [Authored] public GiveWay m_description;
    /// <summary>Shown for chests, whose contents the tooltip describes, and where the row has no room for the description.</summary>
    [Authored] public UiButton m_btToolTip;
    [Authored] public UiIngameSalesBadge m_badge;

    string m_itemId = "";

    [Inject] public ItemOrders Orders { get; set; }

    public void Initialize(string itemId)
    {
        // The list calls this on each of its updates, so an unchanged id must not cause another
        // refresh.
        if (itemId == m_itemId) return;
        m_itemId = itemId;
        NotifyDirty(delayedUpdate: true);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Without an offer for the id the row keeps what it shows.
        if (!Data.IngameSalesDataProvider.GetOfferData(m_itemId, out var offer)) return;
        m_icon.SetItem(m_itemId, count: 0);
        m_badge.BadgeId = offer.m_badge;
        bool isChest = Data.ItemsDataProvider.GetItemCategory(m_itemId) is UiItemCategory.Chest or UiItemCategory.BoostChest;
        m_btToolTip.SceneObject.SetActive(isChest || m_description.IsHidden);
        // Negated to read as a reduction: a discount of 30 is formatted as -30.
        m_discount.Value = UiTextTools.FormatPercent(-offer.m_discount);
        m_availability.Value = Describe(offer);
        m_btInstant.SceneObject.SetActive(offer.m_availability != 0);
        m_btInstant.m_button.SetOrder(ItemOrders.KeyOf(m_itemId));
        m_btInstant.SetCurrentAndOldCost(offer.m_cost, Data.ItemsDataProvider.GetCost(m_itemId, UiResourceType.Ankh, UiItemStoreType.Default));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.IngameSales);
        // The tooltip button depends on whether the description is hidden, so a change there needs
        // a new update.
        m_description.Changed += () => NotifyDirty(delayedUpdate: true);
        m_btInstant.SetSuccessClickCallback(_ => Buy(), () => UiTextTools.DescribeItemPurchase(m_itemId));
        TooltipTrigger.AddTo(m_btToolTip, () =>
            ToolTip?.Open(UiTextTools.GetItemName(m_itemId), UiTextTools.GetItemDescription(m_itemId), null, null, localize: false));
    }

    /// <summary>
    /// IsUnlimited is tested before the count, so an unlimited offer is never called sold out.
    /// Otherwise 0 gives the sold-out text, and 3 gives the number followed by two localized parts.
    /// </summary>
    static string Describe(IngameSalesOfferData offer) =>
        offer.IsUnlimited ? UiTextTools.Localize("base.allianceshop.UNLIMITED")
        : offer.m_availability <= 0 ? UiTextTools.Localize("base.ingame_sales.sold_out")
        : $"{offer.m_availability} {UiTextTools.Localize("base.ingame_sales.remaining_items", useCache: true, offer.m_availability)}"
            + $" {UiTextTools.Localize("base.ingame_sales.remaining_remaining")}";

    bool Buy()
    {
        // Copied, because the row may show another item by the time the purchase is done. The
        // picture then flies only if the row is still active and still shows the item bought.
        string item = m_itemId;
        return item != "" && Orders.BuyOnSale(item, done: () =>
        {
            if (IsActiveAndEnabled && m_itemId == item) m_icon.AnimateToInventory();
        });
    }
}
