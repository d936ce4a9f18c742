/*
 * Assembles the marches screen and hands its widgets to the components that run it. Fill sets the
 * dialog's bars, splits the panel into a list column and an action column, and then adds
 * UiMarchesDialog and wires its fields. The helpers each build one part inside the column or line
 * they are given, so the order of the calls is also the order on the screen.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>Builds the screen of marches: all of them on the left, what can be done on the right.</summary>
[SceneBuilder("Dialog.Marches")]
sealed class MarchesScene : FullScreenScene
{
    const float ITEM = 72, ITEM_BUTTON = 232;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.Marches";
        dialog.m_hideBottomBar = true;
        dialog.m_defaultTopBarResources = [UiResourceType.Gold, UiResourceType.Brick, UiResourceType.Food, UiResourceType.Ankh];
        screen.Veil();
        var panel = screen.FullPanel(tabs: false, Landmark.Camp);
        var left = panel.Column(name: "Marches").Flexible();
        var container = left.Column(name: "List").Flexible(height: 1);
        // The note for an empty list is a sibling of the list's container and not a child, so the
        // dialog can hide either without the other.
        var none = left.Empty("march/Attack", UiTextTools.Localize("base.label.no_marches"));
        var list = List(container);
        var right = panel.Column(name: "Actions").Sized(width: Theme.Column);
        screen.Add<UiMarchesDialog>(d =>
        {
            d.m_list = list;
            d.m_marchEntriesContainer = container;
            d.m_noMarchesContainer = none;
            Actions(right, d);
            d.m_extraMarchComponents = ExtraMarch(right);
            right.Space();
            var foot = right.Shares(Theme.FootButton, name: "Foot");
            d.m_recallAllMarchesButton = Button(foot, ButtonKind.DarkBlue, "base.marches.call_all_back", Sign.House, Theme.FootButton);
            d.m_huntButton = Button(foot, ButtonKind.LightBlue, "base.label.hunt_beasts", Sign.Spear, Theme.FootButton);
        });
    }

    static UiMarchList List(SceneObject container)
    {
        var rows = container.Scroll();
        // Scroll returns the object that takes the rows, two levels below the one with the
        // ScrollView. The null checks are suppressed, so a change to that nesting makes this line
        // fail.
        var scroll = rows.Transform.Parent!.Parent!.SceneObject.Get<ScrollView>()!;
        var scroller = scroll.Add<UiScrollToListObject>(s => (s.m_scrollRect, s.m_onlyIfNotInView) = (scroll, true));
        // Only one row is built here. UiMarchList calls AddEntry once per march to get the number
        // it needs.
        var entry = rows.MarchRow();
        return rows.Add<UiMarchList>(l => (l.m_entry, l.m_scroller) = (entry, scroller));
    }

    /// <summary>The second line holds the two or so actions that fit the march.</summary>
    static void Actions(SceneObject right, UiMarchesDialog dialog)
    {
        // m_actions holds both lines of buttons and m_fittingActions only the second, so the
        // dialog can hide the whole section or just the actions that depend on the march.
        var actions = dialog.m_actions = right.Column(name: "Chosen march");
        actions.Section(UiTextTools.Localize("base.label.march"));
        var always = actions.Shares(Theme.Button, name: "Always");
        dialog.m_moreButton = Button(always, ButtonKind.LightBlue, "base.label.details", Sign.Info);
        dialog.m_goToButton = Button(always, ButtonKind.LightBlue, "base.label.show_on_map", Sign.Pin);
        var more = dialog.m_fittingActions = actions.Shares(Theme.Button, name: "Fitting");
        dialog.m_recallButton = Button(more, ButtonKind.DarkBlue, "base.marchinfo.recall", Sign.House);
        dialog.m_boostButton = Button(more, ButtonKind.Yellow, "base.label.speed_up", Sign.Speedup);
        dialog.m_ignoreButton = Button(more, ButtonKind.DarkBlue, "base.marches.ignore", Sign.Eye);
        dialog.m_shieldButton = Button(more, ButtonKind.Green, "base.label.shield", Sign.Shield);
    }

    static SceneObject ExtraMarch(SceneObject right)
    {
        var offer = right.Column(name: "Extra march");
        offer.Section(UiTextTools.Localize("base.marches.one_more"));
        var row = offer.Card().Line(name: "Offer");
        var icon = row.GameIcon(ITEM);
        var (duration, remaining) = row.Pair("", "", Theme.Value, Theme.Value);
        // Pair returns only its two texts, so the box around them is reached through the parent.
        // Being flexible, it takes the width that the icon and the two buttons of fixed width
        // leave over.
        duration.Transform.Parent!.SceneObject.Flexible();
        var activate = Button(row, ButtonKind.Yellow, "base.ui.activate_extra_march");
        activate.SceneObject.Sized(width: ITEM_BUTTON);
        var buy = ItemHead.InstantButton(row, "");
        buy.SceneObject.Sized(width: ITEM_BUTTON);
        offer.Add<UiPremiumMarchState>(p =>
        {
            p.m_itemIcon = icon;
            p.m_duration = duration;
            p.m_remainingTime = remaining;
            p.m_activateButton = activate;
            // The caption is found through the ButtonPart on the same object as the UiButton. It
            // must exist, so the button has to be built with a text.
            p.m_btnText = activate.Get<ButtonPart>()!.Caption!;
            p.m_buyButton = buy;
        });
        // The returned column also carries UiPremiumMarchState, so switching it off hides the
        // heading together with the offer.
        return offer;
    }

    /// <summary>
    /// Localizes the key, lets the button share its line with its neighbours, and puts the UiButton
    /// that takes clicks on the same object as the look. ExtraMarch sets a fixed width on the
    /// result afterwards.
    /// </summary>
    static UiButton Button(SceneObject parent, ButtonKind kind, string key, Sign? sign = null, float height = Theme.Button)
    {
        var look = parent.Button(kind, UiTextTools.Localize(key), sign, height: height);
        look.SceneObject.Share();
        return look.Add<UiButton>();
    }
}
