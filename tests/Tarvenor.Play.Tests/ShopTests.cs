/*
 * Plays the shop for offers and the bazaar for bargains by clicking, while the clock is moved to
 * let offers end and new ones begin. The constructor reaches the city, and OpenShop opens the
 * payment dialog and waits for its cards. What the player sees is read through Offers, and what he
 * owns through Ankhs and Owned. Waits follow most actions, because cards and stock change some
 * time after a click or a jump of the clock.
 */
using Tarvenor.Model.Items;
using Tarvenor.Model.Payments;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Payments;
using Tarvenor.Ui.Screens.Sales;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the shop and the bazaar with clicks while offers begin and end.</summary>
public sealed class ShopTests : IDisposable
{
    /// <summary>
    /// In seconds, the unit of the clock and of the end times of the offers.
    /// </summary>
    const long DAY = 86_400;

    readonly PlayRig _play = new();

    public ShopTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    static double Ankhs => UiView.Data.CityResourcesDataProvider.GetValue(UiResourceType.Ankh);

    /// <summary>
    /// Searches the screen at each read, so a waiting condition sees new cards. Hidden cards are
    /// left out, and the order of the slots makes the first element the first card.
    /// </summary>
    UiPaymentOfferEntry[] Offers =>
        [.. _play.Rig.FindAll<UiPaymentOfferEntry>().Where(card => card.SceneObject.ActiveInHierarchy).OrderBy(card => card.m_slot.Index)];

    [Fact]
    public void The_shop_sells_nothing_and_says_where_ankhs_are_earned()
    {
        OpenShop();
        double before = Ankhs;
        _play.Rig.Click(_play.Rig.FindAll<UiPaymentAnkhDealsListEntry>().First(row => row.SceneObject.ActiveInHierarchy).m_buyButton);
        _play.Click("To the missions");
        _play.WaitFor(DialogType.Affairs);
        // The click led to the missions and not to a purchase, so the ankhs are unchanged.
        Assert.Equal((AffairsSubscreen.Missions, before), (UiView.SelectionModel.SelectedAffairsSubscreen, Ankhs));
    }

    [Fact]
    public void An_offer_opens_to_show_all_its_extras_and_closes_again()
    {
        OpenShop();
        var card = Offers.First(offer => offer.m_moreButton.SceneObject.ActiveInHierarchy);
        _play.Rig.Click(card.m_moreButton);
        _play.Run(1);
        _play.Get<ITvPaymentService>().RequestProductList();            // as after each new connection
        _play.Run(1);
        // The open card has to survive the new product list. It lists all rewards but one, so a
        // product with six would show five entries. Closed, it shows three.
        Assert.Equal((true, card.Product!.m_rewards.Count - 1), (card.IsDetailView, card.m_items.GetEntryCount()));
        // The button in the top bar closes only the opened card here, and the shop itself stays.
        _play.Rig.Click(UiDialog.TopBar!.m_button);
        _play.Run(1);
        Assert.Equal((false, 3, DialogType.Payment), (card.IsDetailView, card.m_items.GetEntryCount(), UiView.DialogManager!.GetCurrentDialogType()));
    }

    [Fact]
    public void An_offer_that_ends_while_the_shop_is_open_makes_room_for_the_next_one()
    {
        OpenShop();
        long end = Offers[0].Product!.m_endsAt;
        // Jumps to 20 seconds before the end. After 15 more the offer must still stand, and only
        // then is the next one awaited, which ends exactly one day later.
        _play.Clock.Advance(end - _play.Clock.Exact - 20);
        _play.Run(15);
        Assert.Equal(end, Offers[0].Product!.m_endsAt);
        _play.Until(() => Offers is [{ Product.m_endsAt: var next }, ..] && next == end + DAY, "offered the next day's bargain");
    }

    [Fact]
    public void Each_offer_has_one_card_also_when_there_are_more_than_before()
    {
        OpenShop();
        _play.Command("offers/cheats/trigger_targeted", new Req.PaymentOffer { offerId = "GUARDIAN" });
        _play.Until(() => Offers.Any(card => card.Product!.m_backendId == "GUARDIAN"), "shown the new offer");
        // Cards are grouped by the object that holds them. Two in one group would mean that a card
        // was added without the old one going away.
        Assert.All(Offers.GroupBy(card => card.SceneObject.Transform.Parent), cards => Assert.Single(cards));
    }

    [Fact]
    public void An_offer_for_the_player_alone_opens_the_shop_once_and_stands_first()
    {
        _play.Command("offers/cheats/trigger_targeted", new Req.PaymentOffer { offerId = "GUARDIAN" });
        _play.Until(() => _play.Rig.FindAll<UiTargetedOfferFloater>().Single().SceneObject.ActiveInHierarchy, "told of the offer");
        _play.RestartGame();
        _play.PlayUntilCity();
        _play.WaitFor(DialogType.Payment);
        _play.Until(() => Offers is [{ Product.m_backendId: "GUARDIAN" }, ..], "shown the offer first");

        // The first start after the offer opened the shop by itself. This second one must not, and
        // five seconds give it time to do so wrongly.
        _play.RestartGame();
        _play.PlayUntilCity();
        _play.Run(5);
        Assert.False(UiView.DialogManager!.HasOpenDialogs);
        _play.Clock.Advance(2 * DAY);
        _play.Until(() => !_play.Rig.FindAll<UiTargetedOfferFloater>().Single().SceneObject.ActiveInHierarchy, "rid of the offer");
    }

    [Fact]
    public void A_bargain_is_bought_until_it_is_sold_out_and_new_ones_come_in_time()
    {
        // A known balance pays for the whole stock and lets the rest be calculated below.
        _play.Command("resource/set", new Shr.ResourceItemList { items = [new() { resourceName = "ResourceName_ANKHS", amount = 100_000 }] });
        DialogType.IngameSales.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.IngameSales);
        var sales = UiView.Data.IngameSalesDataProvider;
        _play.Until(sales.HasOffers, "shown the bargains");
        _play.Run(1);
        List<string> items = [];
        sales.GetSortedItemIds(items);
        // An unlimited bargain would never sell out, so the first limited one is taken.
        string item = items.First(id => sales.GetOfferData(id, out var offer) && !offer.IsUnlimited);
        sales.GetOfferData(item, out var first);
        // The list shows its rows in the order of the sorted ids, so the index of the item is also
        // that of its row.
        var row = (UiIngameSalesEntry)_play.Seen<UiIngameSalesList>().GetEntry(items.IndexOf(item))!;
        int owned = Owned(item);

        // With a stock of 3, left runs through 2, 1 and 0, which makes three purchases. Each waits
        // until the stock has fallen to that number, so no click overtakes the one before.
        for (int left = first.m_availability - 1; left >= 0; left--)
        {
            _play.Rig.Click(row.m_btInstant);
            _play.Run(0.5);
            // A question may or may not come up after the click. If it does, its first option is
            // chosen through the callback.
            if (UiView.MessageBox!.Box.IsOpen) UiView.MessageBox.Box.CallbackButtonOptionA!(UiView.MessageBox.Box);
            _play.Until(() => sales.GetOfferData(item, out var now) && now.m_availability == left, $"left with {left}");
            _play.Run(1);
        }
        // With a stock of 3 at 200 ankhs each, 99,400 ankhs remain and the player owns three more
        // of the item.
        Assert.Equal((100_000 - first.m_availability * first.m_cost, owned + first.m_availability), (Ankhs, Owned(item)));
        Assert.True(_play.Sees("Sold out"));
        Assert.False(row.m_btInstant.SceneObject.ActiveInHierarchy);

        _play.Clock.Advance(sales.GetRemainingOfferTime());
        // New bargains are told from the old ones by having no savings counted yet and more than
        // an hour left.
        _play.Until(() => sales.HasOffers() && sales.GetTotalSavedCosts() == 0 && sales.GetRemainingOfferTime() > 3600, "offered new bargains");
        _play.Until(() => !_play.Sees("Sold out"), "shown them");
    }

    /// <summary>
    /// An item that the player does not have counts as 0.
    /// </summary>
    int Owned(string item) => _play.Get<ItemsModel>().GetItem(item)?.amount ?? 0;

    void OpenShop()
    {
        // The balance is found by its text, so this works only while the player has exactly 500
        // ankhs. Call it before anything changes them.
        _play.Click("500");                       // the ankhs in the top bar
        _play.WaitFor(DialogType.Payment);
        _play.Until(() => Offers.Length > 0, "shown the offers");
        _play.Run(0.5);
    }
}
