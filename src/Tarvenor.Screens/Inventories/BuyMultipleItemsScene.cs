/*
 * Lays out the purchase window from top to bottom as item, price, amount and two foot buttons,
 * then hands these parts to the overlay component that runs it. The parts are created first
 * because the component's setup only stores references to them.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Builds the window in which the player buys a crafting material.</summary>
[SceneBuilder("Overlay.BuyMultipleCraftingMaterial")]
sealed class BuyMultipleItemsScene() : OverlayScene("base.title.BuyMultipleCraftingMaterial")
{
    protected override void Fill(SceneObject window, PanelPart panel)
    {
        var item = ItemHead.Build(panel.Content);
        // The value is left empty here; the overlay receives the whole stat as m_pricePerItem.
        var price = panel.Content.Stat(UiTextTools.Localize("base.label.price"), "", "resource/m_ankh");
        panel.Content.Section(UiTextTools.Localize("base.label.how_many"));
        var amount = panel.Content.Amount(1, 1);
        panel.Content.Box("Gap").Sized(height: Theme.Tight);
        var foot = panel.Content.Shares(Theme.PriceButton, name: "Foot");
        var cancel = ItemHead.FootButton(foot, ButtonKind.DarkBlue, "base.ui.CANCEL");
        var buy = ItemHead.InstantButton(foot, UiTextTools.Localize("base.ui.buy"), Theme.PriceButton);
        buy.SceneObject.Share().CanFlash();
        window.Add<UiBuyMultipleItemsOverlay>(u =>
        {
            u.m_item = item;
            u.m_pricePerItem = price;
            u.m_slider = amount;
            u.m_btCancel = cancel;
            u.m_btBuy = buy;
            // Both buttons must carry an Animator by now, so keep the CanFlash call on the buy
            // button ahead of this lookup.
            u.m_flashAnimators = [cancel.Get<Animator>()!, buy.Get<Animator>()!];
        });
    }
}
