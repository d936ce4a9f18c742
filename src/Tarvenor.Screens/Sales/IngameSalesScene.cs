/*
 * Builds the bazaar: the offers or a loading sign on the left, and a card with remaining time,
 * savings and the visitor's chest on the right. Fill hands these parts to UiIngameSales, which
 * keeps them up to date. Row builds a single offer, which UiIngameSalesList receives as its entry.
 * Most texts start blank here and get their values from those components.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Visitors;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Loops;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Sales;

/// <summary>Builds the bazaar.</summary>
[SceneBuilder("Dialog.IngameSales")]
sealed class IngameSalesScene : FullScreenScene
{
    const float PICTURE = 72, BUY = 144, PRICES = 80, HEIGHT = 96;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.IngameSales";
        dialog.m_defaultTopBarResources = [UiResourceType.Ankh];
        screen.Veil(bottom: Theme.BottomBar);
        var panel = screen.FullPanel(landmark: Landmark.Market);
        var left = panel.Column(name: "Items").Flexible();
        var right = panel.Card().Sized(width: Theme.Column);

        // Loading and Offers both take the full flexible height, because UiIngameSales shows just
        // one of them at a time.
        var loading = left.Column(name: "Loading").Flexible(height: 1);
        loading.Loading();
        var offers = left.Column(name: "Offers").Flexible(height: 1);
        var list = offers.List().Content!.SceneObject;
        // The row is built inside the list itself and must exist before the list component is
        // given its entry.
        var row = Row(list);
        list.Add<UiIngameSalesList>(l => l.m_entry = row);

        var time = right.Stat(UiTextTools.Localize("base.ingame_sales.ends_in"), "", "action/m_inventoryCategorySpeedUps");
        var saved = right.Stat(UiTextTools.Localize("base.ingame_sales.saved"), "", "resource/m_ankh");
        right.Lines(UiTextTools.Localize("base.ingame_sales.hint"), Theme.Quiet);
        right.Section(UiTextTools.Localize("base.ingame_sales.visitor"));
        // UiIngameSales asks this chest whether it can be opened, and connects the claim button
        // below to the chest's own OnClick.
        var chest = right.Line(align: Align.MiddleCenter, name: "Visitor").VisitorChest();
        chest.m_useInDialog = true;
        var claim = right.Button(ButtonKind.Yellow, UiTextTools.Localize("base.ui.open_chest_btn"), height: Theme.FootButton);
        var claimButton = claim.Add<UiButton>(b => b.m_isSubmitButton = true);
        right.Space();

        screen.Add<UiIngameSales>(s =>
        {
            s.m_remainingTime = time;
            s.m_totalSaving = saved;
            s.m_mysteryChest = chest;
            s.m_offers = offers;
            s.m_loadingContainer = loading;
            s.m_claimButton = claimButton;
        });
    }

    static UiIngameSalesEntry Row(SceneObject list)
    {
        var row = list.Row(HEIGHT, "Item").SceneObject;
        var icon = row.GameIcon(PICTURE);
        // With a picture of 72 the offset is (36, -28), from 72 / 2 and -72 / 2 + 8, so the tag
        // keeps its place at the edge if PICTURE changes.
        var tag = icon.SceneObject.FootTag(" ", Theme.Sky, new(PICTURE / 2, -PICTURE / 2 + 8), PICTURE);
        // The plate is the parent of the text, so the badge hides both by switching off the plate.
        var badge = icon.SceneObject.Add<UiIngameSalesBadge>(b => (b.m_text, b.m_plate) = (tag, tag.Transform.Parent!.Get<Plate>()!));
        var texts = row.Column(0, name: "Texts").Flexible();
        var name = texts.Text(" ", Theme.Heading, name: "Name");
        var use = texts.Text(" ", Theme.Small, name: "Use");
        // Sits on the description text. The entry reads from it whether the description is hidden,
        // and then offers the tooltip button instead.
        var giveWay = use.Add<GiveWay>();
        var availability = texts.Text(" ", Theme.Small.In(Theme.Mist400), name: "Availability");
        var tip = row.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        tip.Add<UiScaleAnim>(a => (a.m_strength, a.m_speed) = (new(0.04f), new(0.5f)));
        var (discount, before) = row.Pair("", "", Theme.Value.In(Theme.Positive), Theme.Label, Align.MiddleRight);
        // The width is set on the common parent of discount and old price, so each row reserves
        // the same 80 whatever the numbers.
        discount.Transform.Parent!.SceneObject.Sized(width: PRICES);
        var buy = ItemHead.InstantButton(row, "");
        // The old price stands beside the button but belongs to it: the entry passes both costs to
        // the button in one call.
        buy.m_oldAmount = before;
        buy.SceneObject.Sized(width: BUY);
        // The entry has no fields for the picture and the name. It sets them through this slot,
        // which is why its m_icon is the slot and not the icon.
        var slot = row.Add<UiItemSlot>(s =>
            (s.m_icon, s.m_name, s.m_description, s.m_resourceAmount) = (icon, name, use, icon.Contents(above: true)));
        return row.Add<UiIngameSalesEntry>(e =>
        {
            e.m_icon = slot;
            e.m_btInstant = buy;
            e.m_availability = availability;
            e.m_discount = discount;
            e.m_description = giveWay;
            e.m_btToolTip = tip;
            e.m_badge = badge;
        });
    }
}
