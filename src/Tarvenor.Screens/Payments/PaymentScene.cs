/*
 * Lays out the full-screen shop in two columns and wires its widgets into the UiPaymentDialog
 * view. On the left are the tabs, the banner and the scrolling offers, on the right the packs of
 * ankhs. Each list gets one row, tab or slot as the template for its entries. The order matters:
 * the widgets come first, then the view that refers to them, and last the offer card, which needs
 * the view itself.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>Builds the shop.</summary>
[SceneBuilder("Dialog.Payment")]
sealed class PaymentScene : FullScreenScene
{
    const float PICTURE = 72, AMOUNT = 112, BUY = 144;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.Payment";
        dialog.m_defaultTopBarResources = [UiResourceType.Ankh];
        screen.Veil(bottom: Theme.BottomBar);
        var panel = screen.FullPanel(landmark: Landmark.Market);
        var left = panel.Column(name: "Offers").Flexible();
        var right = panel.Card().Sized(width: Theme.Column);

        var tabs = Tabs(left);
        var banner = left.Banner("action/m_inventoryCraftingMaterials", Theme.Turquoise400, " ");
        var bannerText = banner.Get<BannerPart>()!.Title;
        // Taken out of the column and stretched, so the notice lies over the area of the offers
        // and moves nothing when it appears.
        var empty = left.Empty("action/m_inventoryCategorySpecial", UiTextTools.Localize("base.payment.no_offers")).Free();
        empty.Rect!.Stretch();
        var scroll = left.List();
        var offers = scroll.Content!.SceneObject;
        var head = right.Line(name: "Head");
        head.Section(UiTextTools.Localize("base.payment.ankh_packs")).SceneObject.Flexible();
        var support = head.Tool(Sign.Info).Add<UiButton>();

        var view = screen.Add<UiPaymentDialog>(d =>
        {
            d.m_animator = dialog;
            d.m_craftingTabs = tabs;
            d.m_paymentCraftingMaterialBanner = banner.Add<UiPaymentCraftingMaterialBanner>(b => b.m_textLineA = bannerText);
            d.m_noDealsAvailable = empty;
            // Adds the packs to the right column only now, after its head, and so they stand below
            // the headline.
            d.m_paymentAnkhDealsList = AnkhDeals(right);
            d.m_supportButton = support;
            // Resets the offers' scroll view. The scroller below moves the same view, and puts the
            // target at its top edge.
            d.m_scrollerReset = scroll.Add<UiResetScrollbar>(r => r.m_target = scroll);
            d.m_scrollToListObject = scroll.Add<UiScrollToListObject>(s =>
                (s.m_scrollRect, s.m_verticalAlignment) = (scroll, UiScrollToListObject.VerticalAlignment.Top));
        });
        // The template card stores the view, so it can't be built before the view exists. That is
        // why the offer list is the one field that is set after the callback above.
        var slot = OfferCard.Slot(offers, OfferCard.Build(left, scroll, dialog, view), scroll);
        view.m_paymentOfferList = offers.Add<UiPaymentOfferList>(l => l.m_entry = slot);
    }

    static UiPaymentCraftingMaterialTabsList Tabs(SceneObject column)
    {
        var line = column.TabLine();
        // A single tab is enough here: the list clones it for each rarity.
        var tab = line.EntryTab<UiPaymentCraftingMaterialListEntry>();
        return line.Add<UiPaymentCraftingMaterialTabsList>(l => l.m_entry = tab);
    }

    static UiPaymentProductList AnkhDeals(SceneObject column)
    {
        var list = column.List().Content!.SceneObject;
        var row = AnkhDeal(list);
        // Comes after the list in the column, so the note about real money stands below the packs.
        column.Banner("resource/m_ankh", Theme.Turquoise400, UiTextTools.Localize("base.payment.no_real_money"),
            UiTextTools.Localize("base.payment.earn_ankhs"));
        return list.Add<UiPaymentProductList>(l => l.m_entry = row);
    }

    /// <summary>
    /// Builds the template row for a pack: picture, two-line name, amount and buy button. The name
    /// column takes the spare width, while the amount and the button have fixed widths, so they
    /// line up from row to row.
    /// </summary>
    static UiPaymentAnkhDealsListEntry AnkhDeal(SceneObject list)
    {
        var row = list.Row(name: "Ankhs").SceneObject;
        var picture = row.Icon("reward/price_1", PICTURE);
        var names = row.Column(0, name: "Name").Flexible();
        var big = names.Text(" ", Theme.Heading, name: "Big");
        var small = names.Text(" ", Theme.Small, name: "Small");
        var value = row.Text("", Theme.Value, Align.MiddleRight, "Amount");
        value.SceneObject.Sized(width: AMOUNT);
        row.Icon("resource/m_ankh", Theme.Sign);
        var buy = row.Button(ButtonKind.Green, "", price: " ");
        buy.SceneObject.Sized(width: BUY).Name = "Buy";
        // Only the price is shown on the button, so the empty caption is switched off.
        buy.Caption!.SceneObject.SetActive(false);
        var button = buy.Add<UiButton>();
        return row.Add<UiPaymentAnkhDealsListEntry>(e =>
        {
            e.m_buyButton = button;
            e.m_ankhDealCosts = buy;
            e.m_ankhDealValue = value;
            e.m_ankhDealImage = picture;
            // The formatter sits on the column of the names because it measures its own object's
            // width to decide how many words fit in the big line.
            e.m_ankhDealName = names.Add<UiPaymentAnkhDealsTextFormatter>(f => (f.m_bigText, f.m_smallText) = (big, small));
        });
    }
}
