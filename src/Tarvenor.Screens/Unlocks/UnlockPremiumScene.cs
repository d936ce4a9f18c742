/*
 * Creates the window's parts in code and wires them to a UiPremiumUnlockOverlay. Fill first builds
 * the parts and keeps those that the view needs in locals, then the callback given to Add copies
 * them into the view's fields. A part that the view is to use must therefore be assigned in that
 * callback as well. Texts that depend on the offer start blank, and no clicks are handled here.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Screens.Inventories;

namespace Tarvenor.Ui.Screens.Unlocks;

/// <summary>Builds the offer of a second builder, or of one more march.</summary>
[SceneBuilder("Overlay.UnlockPremium")]
sealed class UnlockPremiumScene() : OverlayScene("base.buildings.secondbuilder_headline")
{
    protected override void Fill(SceneObject window, PanelPart panel)
    {
        const int lines = 3;
        var item = ItemHead.Build(panel.Content);
        item.m_description!.SceneObject.SetActive(false);       // the offer has its own words
        // Clearing the reference as well leaves the item head with no text to fill; the separate
        // `description` built below is what the view gets instead.
        item.m_description = null;
        var description = panel.Content.Lines(" ", Theme.Quiet, lines, name: "Description");
        var values = panel.Content.Column(0, name: "Times");
        var work = values.Stat(UiTextTools.Localize("base.label.build_time"), "", "symbol/m_time");
        var stay = values.Stat(" ", "", "symbol/m_time");
        var owned = values.Stat(UiTextTools.Localize("base.label.owned"), "", "action/m_inventory");
        // The heading and the amount share this column, so the one reference m_useAreaWithSlider
        // reaches both.
        var area = panel.Content.Column(name: "How many");
        area.Section(UiTextTools.Localize("base.label.how_many"));
        var amount = area.Amount(1, 1);
        var warning = panel.Content.Banner("symbol/warning", Theme.Warning, UiTextTools.Localize("base.modifiers.march_limit_overdrawn"));
        panel.Content.Box("Gap").Sized(height: Theme.Tight);
        var foot = panel.Content.Shares(Theme.PriceButton, name: "Foot");
        var cancel = ItemHead.FootButton(foot, ButtonKind.DarkBlue, "base.ui.CANCEL");
        var use = ItemHead.FootButton(foot, ButtonKind.Yellow, "base.ui.extra_construction_time");
        var buy = ItemHead.InstantButton(foot, " ", Theme.PriceButton);
        buy.SceneObject.Share().CanFlash();
        window.Add<UiPremiumUnlockOverlay>(u =>
        {
            u.m_headline = panel.Title;
            u.m_description = description;
            u.m_itemSlot = item;
            u.m_taskDuration = work;
            u.m_remainingEffectDuration = stay;
            u.m_itemAmount = owned;
            u.m_useAreaWithSlider = area;
            u.m_slider = amount;
            u.m_limitOverdrawnWarning = warning;
            u.m_closeBtn = cancel;
            u.m_useButton = use;
            u.m_useLook = use.Get<ButtonPart>()!;
            u.m_buyButton = buy;
            // The `!` checks nothing at run time: a button without an Animator would put null into
            // this array.
            u.m_flashAnimators = [cancel.Get<Animator>()!, use.Get<Animator>()!, buy.Get<Animator>()!];
        });
    }
}
