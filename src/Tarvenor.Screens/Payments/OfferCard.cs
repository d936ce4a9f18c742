using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.ContinuousEvents;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.ProgressBars;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Payments;

/// Builds the card of an offer, and its slot in the list.
static class OfferCard
{
    const float PICTURE = 120, DEAL = 208, EXTRA = 48, EXTRA_ICON = 40, MORE = 176, MORE_HEIGHT = 40, AMOUNT = 96, PERCENT = 72;
    const float HEIGHT = 2 * Theme.Gap + PICTURE + Theme.Tight + MORE_HEIGHT + Theme.Tight + 3 * EXTRA;

    public static UiPaymentOfferEntrySlot Slot(SceneObject list, UiPaymentOfferEntry card, ScrollView scroll)
    {
        var slot = list.Box("Offer").Sized(height: HEIGHT);
        return slot.Add<UiPaymentOfferEntrySlot>(s =>
        {
            s.m_prefab = card;
            s.m_visibilityCheckRect = scroll.Viewport;
            s.m_myRectTransform = slot.Rect;
        });
    }

    /// The template for all cards. It is never shown itself.
    public static UiPaymentOfferEntry Build(SceneObject parent, ScrollView scroll, UiDialog dialog, UiPaymentDialog shop)
    {
        var card = parent.Column(Theme.Tight, new(Theme.Gap), "Card").Free();
        card.Rect!.Stretch();
        card.SetActive(false);
        var frame = card.Plate(Looks.Card);

        var (headerBanner, fade) = HeaderBanner(card);
        var head = card.Line(name: "Head").Sized(height: PICTURE);
        var image = head.Box("Image").Sized(PICTURE, PICTURE);
        var picture = image.Icon("reward/price_1", PICTURE);
        var banner = image.FootTag(" ", Theme.Turquoise400, new(PICTURE / 2, -PICTURE / 2 + 10));
        var names = head.Column(0, name: "Names").Flexible();
        var nameA = names.Text(" ", Theme.Subtitle, name: "Line A");
        var nameB = names.Text(" ", Theme.Heading, name: "Line B");
        var time = names.ProgressBar(UiGenericProgressBar.ProgressAppearanceType.TimerDefault);
        var deal = head.Column(0, name: "Deal").Sized(width: DEAL);
        var amount = deal.Line(Theme.Tight, align: Align.MiddleCenter, name: "Ankhs").Sized(height: Theme.Sign);
        amount.Icon("resource/m_ankh", Theme.Sign);
        var ankhs = amount.Text(" ", Theme.Value, name: "Amount");
        var percent = amount.Box("Percent").Sized(PERCENT, Theme.Sign);
        percent.Plate(Looks.Badge);
        var percentText = percent.Text(" ", Theme.Strong.In(Color.White), Align.MiddleCenter, "Words");
        percentText.SceneObject.Rect!.Stretch();
        var buy = deal.Button(ButtonKind.Green, "", price: " ");
        buy.SceneObject.Name = "Buy";
        buy.Caption!.SceneObject.SetActive(false);
        var terms = deal.Line(align: Align.MiddleCenter, name: "Terms").Sized(height: Theme.Small.Line);
        var oldPrice = terms.Text(" ", Theme.Small, Align.MiddleCenter, "Original price");
        oldPrice.Get<LayoutElement>()!.MinWidth = -1;
        var available = terms.Text(" ", Theme.Small, Align.MiddleCenter, "Available");
        available.Get<LayoutElement>()!.MinWidth = -1;

        var middle = card.Line(name: "Extras").Sized(height: MORE_HEIGHT);
        var worth = middle.Text(" ", Theme.Strong, name: "Worth");
        worth.SceneObject.Flexible();
        var more = middle.Button(ButtonKind.LightBlue, UiTextTools.Localize("base.payment.all_extras"), height: MORE_HEIGHT);
        more.SceneObject.Sized(width: MORE).Name = "More";
        var extras = card.List(0);
        var list = Extras(extras);

        var separator = card.Box("Separator").Free();
        separator.Rect!.Hang(Vector2.Zero, new(1, 0), new(0.5f, 1), new(0, -Theme.Tight + 1), new(0, 2));
        separator.Plate(Looks.GoldLine);

        return card.Add<UiPaymentOfferEntry>(e =>
        {
            e.m_buyButton = buy.Add<UiButton>();
            e.m_ankhDealCosts = buy;
            e.m_ankhDealValue = ankhs;
            e.m_items = list;
            e.m_nameLineA = nameA;
            e.m_nameLineB = nameB;
            e.m_bannerText = banner;
            e.m_percentOffText = percentText;
            e.m_percentOffContainer = percent;
            e.m_bonusItemsWorthText = worth;
            e.m_amountAvailable = available;
            e.m_originalPrice = oldPrice;
            e.m_timeLimitedContainer = time.SceneObject;
            e.m_timeProgress = time;
            e.m_theme = card.Add<UiPaymentOfferEntryTheme>(t =>
            {
                (t.m_frame, t.m_headerImage, t.m_nameLineA, t.m_progress) = (frame, picture, nameA, time);
                (t.m_headerBanner, t.m_headerFade) = (headerBanner, fade);
            });
            e.m_moreButton = more.Add<UiButton>();
            e.m_dialog = dialog;
            e.m_paymentDialog = shop;
            e.m_listScrollRect = scroll;
            e.m_scrollRect = extras;
            e.m_imageContainer = image;
            e.m_bundlesSeparator = separator;
            e.m_heightClosed = HEIGHT;
        });
    }

    /// The banner of an event, behind the names.
    static (UiAsyncImage Picture, Plate Fade) HeaderBanner(SceneObject card)
    {
        const float edge = 2;
        var frame = card.Box("Banner").Free();
        var (image, fade) = frame.FadingBanner(PICTURE + Theme.Gap, Vector2.One, new(-Theme.Gap - DEAL, -edge));
        return (frame.Add<UiAsyncImage>(i => i.m_image = image), fade);
    }

    static UiPaymentBonusItemList Extras(ScrollView scroll)
    {
        var list = scroll.Content!.SceneObject;
        var row = list.Line(name: "Extra").Sized(height: EXTRA);
        var icon = row.GameIcon(EXTRA_ICON);
        var name = row.Text(" ", Theme.Body, name: "Name");
        name.SceneObject.Flexible();
        var count = row.Text(" ", Theme.Value, Align.MiddleRight, "Count");
        count.SceneObject.Sized(width: AMOUNT);
        var slot = row.Add<UiItemSlot>(s => (s.m_icon, s.m_name, s.m_itemCount) = (icon, name, count));
        var entry = row.Add<UiItemSlotListEntry>(e => e.m_item = slot);
        return list.Add<UiPaymentBonusItemList>(l =>
        {
            l.m_entry = entry;
            l.m_resetScrollbar = scroll.Add<UiResetScrollbar>(r => r.m_target = scroll);
        });
    }
}
