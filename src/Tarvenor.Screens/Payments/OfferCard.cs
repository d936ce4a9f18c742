/*
 * Puts together the inactive card that serves as the template for offers, and the list slot that
 * refers to it. Build makes the frame and then has one helper for each region (picture, names,
 * deal, extras) create the widgets and store them in the fields of the same UiPaymentOfferEntry
 * and its theme. Slot takes the finished card, so Build has to run first. Both use the same
 * height, which the slot reserves in the list and the card keeps as its closed height.
 */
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

/// <summary>Builds the card of an offer, and its slot in the list.</summary>
static class OfferCard
{
    const float PICTURE = 120, DEAL = 208, EXTRA = 48, EXTRA_ICON = 40, MORE = 176, MORE_HEIGHT = 40, AMOUNT = 96, PERCENT = 72;
    /// <summary>
    /// The padding above and below, the head, the line with the worth, and room for three extras:
    /// 120 + 40 + 3 * 48 = 304, plus two wide and two tight gaps. A change to the rows of the card
    /// has to be repeated here.
    /// </summary>
    const float HEIGHT = 2 * Theme.Gap + PICTURE + Theme.Tight + MORE_HEIGHT + Theme.Tight + 3 * EXTRA;

    /// <summary>
    /// The slot takes up the fixed height in the list and gets the shop's viewport to check its
    /// visibility against. It holds the template, not a card of its own.
    /// </summary>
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

    /// <summary>The template for all cards. It is never shown itself.</summary>
    public static UiPaymentOfferEntry Build(SceneObject parent, ScrollView scroll, UiDialog dialog, UiPaymentDialog shop)
    {
        var card = parent.Column(Theme.Tight, new(Theme.Gap), "Card").Free();
        card.Rect!.Stretch();
        card.SetActive(false);
        var entry = card.Add<UiPaymentOfferEntry>();
        entry.m_theme = card.Add<UiPaymentOfferEntryTheme>();
        entry.m_theme.m_frame = card.Plate(Looks.Card);
        (entry.m_theme.m_headerBanner, entry.m_theme.m_headerFade) = HeaderBanner(card);
        var head = card.Line(name: "Head").Sized(height: PICTURE);
        AddPicture(head, entry);
        AddNames(head, entry);
        AddDeal(head.Column(0, name: "Deal").Sized(width: DEAL), entry);
        AddExtras(card, entry);

        var separator = card.Box("Separator").Free();
        separator.Rect!.Hang(Vector2.Zero, new(1, 0), new(0.5f, 1), new(0, -Theme.Tight + 1), new(0, 2));
        separator.Plate(Looks.GoldLine);
        // Hangs at the lower edge over the full width, outside the card's column, so it adds
        // nothing to the height of the card.
        entry.m_bundlesSeparator = separator;
        (entry.m_dialog, entry.m_paymentDialog, entry.m_listScrollRect, entry.m_heightClosed) = (dialog, shop, scroll, HEIGHT);
        return entry;
    }

    static void AddPicture(SceneObject head, UiPaymentOfferEntry entry)
    {
        // The container is stored apart from the picture inside it, so that the picture and the
        // tag at its foot can be switched together.
        var image = entry.m_imageContainer = head.Box("Image").Sized(PICTURE, PICTURE);
        entry.m_theme.m_headerImage = image.Icon("reward/price_1", PICTURE);
        entry.m_bannerText = image.FootTag(" ", Theme.Turquoise400, new(PICTURE / 2, -PICTURE / 2 + 10), PICTURE);
    }

    static void AddNames(SceneObject head, UiPaymentOfferEntry entry)
    {
        var names = head.Column(0, name: "Names").Flexible();
        // The entry and the theme share this text, and also the progress bar below. What one of
        // them changes on it, the other one sees.
        entry.m_nameLineA = entry.m_theme.m_nameLineA = names.Text(" ", Theme.Subtitle, name: "Line A");
        entry.m_nameLineB = names.Text(" ", Theme.Heading, name: "Line B");
        entry.m_timeProgress = entry.m_theme.m_progress = names.ProgressBar(UiGenericProgressBar.ProgressAppearanceType.TimerDefault);
        // The container is the bar's own object, so hiding it hides the bar and nothing else.
        entry.m_timeLimitedContainer = entry.m_timeProgress.SceneObject;
    }

    /// <summary>How many ankhs the offer contains, and its price.</summary>
    static void AddDeal(SceneObject deal, UiPaymentOfferEntry entry)
    {
        var amount = deal.Line(Theme.Tight, align: Align.MiddleCenter, name: "Ankhs").Sized(height: Theme.Sign);
        amount.Icon("resource/m_ankh", Theme.Sign);
        entry.m_ankhDealValue = amount.Text(" ", Theme.Value, name: "Amount");
        // The badge sits in the line of the amount and has its own container, so it can be hidden
        // together with its plate.
        var percent = entry.m_percentOffContainer = amount.Box("Percent").Sized(PERCENT, Theme.Sign);
        percent.Plate(Looks.Badge);
        entry.m_percentOffText = percent.Text(" ", Theme.Strong.In(Color.White), Align.MiddleCenter, "Words");
        entry.m_percentOffText.SceneObject.Rect!.Stretch();

        var buy = entry.m_ankhDealCosts = deal.Button(ButtonKind.Green, "", price: " ");
        buy.SceneObject.Name = "Buy";
        // The button shows a price only, so its empty caption is switched off.
        buy.Caption!.SceneObject.SetActive(false);
        // The same object carries two components: the kit's button, which shows the costs, and
        // this one, which the entry uses as its buy button.
        entry.m_buyButton = buy.Add<UiButton>();

        var terms = deal.Line(align: Align.MiddleCenter, name: "Terms").Sized(height: Theme.Small.Line);
        entry.m_originalPrice = terms.Text(" ", Theme.Small, Align.MiddleCenter, "Original price");
        entry.m_amountAvailable = terms.Text(" ", Theme.Small, Align.MiddleCenter, "Available");
        // Both terms share one line of a column that is 208 wide, so the minimum width that each
        // text brings along is replaced. This relies on the kit giving every such text a layout
        // element.
        foreach (var term in new[] { entry.m_originalPrice, entry.m_amountAvailable }) term.Get<LayoutElement>()!.MinWidth = -1;
    }

    static void AddExtras(SceneObject card, UiPaymentOfferEntry entry)
    {
        var line = card.Line(name: "Extras").Sized(height: MORE_HEIGHT);
        entry.m_bonusItemsWorthText = line.Text(" ", Theme.Strong, name: "Worth");
        // Takes the free width of the line, which pushes the button for all extras to the right
        // edge.
        entry.m_bonusItemsWorthText.SceneObject.Flexible();
        var more = line.Button(ButtonKind.LightBlue, UiTextTools.Localize("base.payment.all_extras"), height: MORE_HEIGHT);
        more.SceneObject.Sized(width: MORE).Name = "More";
        entry.m_moreButton = more.Add<UiButton>();
        // A scroll view inside the card, for the extras alone. It is not the one in
        // `m_listScrollRect`, which scrolls the offers of the shop.
        entry.m_scrollRect = card.List(0);
        entry.m_items = Extras(entry.m_scrollRect);
    }

    /// <summary>The banner of an event, behind the names.</summary>
    static (UiAsyncImage Picture, Plate Fade) HeaderBanner(SceneObject card)
    {
        const float edge = 2;
        var frame = card.Box("Banner").Free();
        // Moved in from the top right corner by the gap and the 208 of the deal column, so the
        // banner ends where the deal begins, and down by 2 to leave the edge of the frame visible.
        var (image, fade) = frame.FadingBanner(PICTURE + Theme.Gap, Vector2.One, new(-Theme.Gap - DEAL, -edge));
        return (frame.Add<UiAsyncImage>(i => i.m_image = image), fade);
    }

    static UiPaymentBonusItemList Extras(ScrollView scroll)
    {
        var list = scroll.Content!.SceneObject;
        // This one row is the template that the list clones for each extra. The name takes the
        // width that the icon and the count leave.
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
            // The list resets this scrollbar after each fill, so a new offer doesn't start at the
            // scroll position of the one before.
            l.m_resetScrollbar = scroll.Add<UiResetScrollbar>(r => r.m_target = scroll);
        });
    }
}
