/*
 * Shows one item with its stock and price, and handles the click that buys it. Item, currency,
 * price and balance are not stored but derived from the list and the row's index at each access,
 * so a reused row follows whatever entry it now stands for. The list's IsShopItemList flag selects
 * between two modes: members pay coins through Buy, leaders pay alliance tokens through Supply.
 * Clicks check price, rank and balance in that order before an order is sent.
 */
using Tarvenor.Model.AllianceItems;
using Tarvenor.Model.AllianceResources;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Shops;

/// <summary>An item that a member buys for himself with his coins, or that a leader buys for the alliance's stock with its tokens.</summary>
public sealed class UiAllianceShopEntry : UiListEntry
{
    [Authored] public UiItemSlot m_icon;
    [Authored] public UiButton m_btBuy;
    [Authored] public ButtonPart m_buyLook;
    [Authored] public Text m_availability;

    [Inject] public AllianceShopOrders Orders { get; set; }
    [Inject] public IAllianceResourcesService AllianceResourcesService { get; set; }

    IAllianceShopList ItemList => (IAllianceShopList)List;
    bool IsShopItem => ItemList.IsShopItemList;
    string ItemId => ItemList.GetItemId(Index);

    UiResourceType Currency => IsShopItem ? UiResourceType.AllianceCoin : UiResourceType.AllianceToken;
    /// <summary>
    /// Null if the item has no cost in this currency and store. The button is then hidden and Buy
    /// refuses.
    /// </summary>
    Shr.Cost? Price => Data.StartupDataModel.GetCost(ItemId, Currency, IsShopItem ? UiItemStoreType.AllianceShop : UiItemStoreType.AllianceSupplier);
    /// <summary>
    /// Coins are read from the player's city resources, tokens from the resources of the alliance.
    /// </summary>
    long Owned => IsShopItem ? (long)Data.CityResourcesDataProvider.GetValue(Currency) : Data.AllianceResourcesDataProvider.GetValue(Currency);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        string item = ItemId;
        // The list answers "" for an index without an entry, and the row then keeps its last
        // contents.
        if (item == "") return;
        m_icon.SetItem(item, count: 0);
        m_availability.Value = !IsShopItem ? ""
            : ItemList.IsLimited(Index) ? UiTextTools.Fill("base.allianceshop.in_stock", Data.AllianceItemsDataProvider.GetAvailableAmount(item))
            : UiTextTools.Localize("base.allianceshop.UNLIMITED");
        // The key is set at each update because a reused row can change its item, and the button
        // must then follow the order of the new one.
        m_btBuy.SetOrder(AllianceShopOrders.KeyOf(item));
        // Has to come before the return below, or a row reused for an item without a price would
        // keep the previous button.
        m_btBuy.SceneObject.SetActive(Price != null);
        if (Price is not { amount: var price }) return;
        m_buyLook.Picture!.Sprite = Art.Glyph(Art.Of(Currency));
        m_buyLook.Price!.Value = UiTextTools.FormatResourceValue(price);
        m_buyLook.Unaffordable = Owned < price;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.CityResources | UiLogicEventType.AllianceResources);
        m_btBuy.SetClickCallback(_ => Buy());
    }

    protected override void OnDataChanged()
    {
        base.OnDataChanged();
        // Updates without delay, so a reused row does not linger on the contents of its former
        // item.
        NotifyDirty(delayedUpdate: false);
    }

    /// <summary>
    /// Returns false if there is no price, and otherwise the result of the order. A refusal
    /// explained by a message counts as true.
    /// </summary>
    bool Buy()
    {
        if (Price is not { } price) return false;
        // Ranks up to and including Rank3 may not restock. This is checked before the balance, so
        // they learn about the missing permission and not about missing tokens.
        if (!IsShopItem && Data.AllianceDataProvider.GetOwnRank() <= UiAllianceRank.Rank3)
            return Explain("base.allianceshop.errormsg_no_supplier_permissions_header", "base.allianceshop.errormsg_no_supplier_permissions_text");
        // A balance equal to the price suffices: 100 coins buy an item for 100.
        if (Owned < price.amount) return ExplainShortage(price.amount);
        // Copied now because the callbacks run later, when ItemId may name another item.
        string item = ItemId;
        return IsShopItem
            ? Orders.Buy(item, 1, price, done: () => Animate(item, UiActionButtonType.Invalid))
            : Orders.Supply(item, 1, price, done: () =>
            {
                Animate(item, UiActionButtonType.AlliancePlayerShop);
                // The tokens spent belong to the alliance, so its resources are requested again
                // after the delivery.
                AllianceResourcesService.RequestResources();
            });
    }

    /// <summary>By the time of the answer, the row may show another item.</summary>
    void Animate(string item, UiActionButtonType target)
    {
        if (IsActiveAndEnabled && ItemId == item) m_icon.AnimateToInventory(targetButton: target);
    }

    static bool Explain(string headline, string text)
    {
        MessageBox?.ShowInfo(headline, text);
        return true;
    }

    bool ExplainShortage(int price)
    {
        // The amount passed on is the full price, not the shortfall: with 30 coins and a price of
        // 100, it is 100.
        string currency = UiTextTools.Localize(IsShopItem ? "base.itemnames.COIN" : "base.itemnames.TOKEN", useCache: true, price);
        MessageBox?.ShowAllianceNotEnoughResourcesMessage(
            UiTextTools.Localize("base.allianceshop.errormsg_not_enough_resources_header"),
            UiTextTools.Fill("base.allianceshop.errormsg_not_enough_resources_text", currency));
        return true;
    }
}
