/*
 * Lays out the chest window with the chest, the key stat, the amount slider, a warning about
 * missing keys and four foot buttons, and passes them to the overlay component. Everything is
 * built, including parts for opposite situations such as opening a chest and buying a key; nothing
 * is hidden here.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>Builds the window in which the player opens locked chests.</summary>
[SceneBuilder("Overlay.CombineItems")]
sealed class CombineItemsScene() : OverlayScene("base.title.CombineItems")
{
    protected override void Fill(SceneObject window, PanelPart panel)
    {
        var chest = ItemHead.Build(panel.Content);
        var keys = panel.Content.Stat(" ", "", "item/key_common");
        // Groups the heading with the slider, so that the overlay can reach both through
        // m_sliderArea.
        var area = panel.Content.Column(name: "How many");
        area.Section(UiTextTools.Localize("base.inventory.open_chests"));
        var amount = area.Amount(1, 1);
        var banner = panel.Content.Banner("symbol/lock", Theme.Warning, UiTextTools.Localize("base.inventory.not_enough_keys")).Get<BannerPart>()!;
        panel.Content.Box("Gap").Sized(height: Theme.Tight);
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        var cancel = ItemHead.FootButton(foot, ButtonKind.DarkBlue, "base.ui.CANCEL");
        var shop = ItemHead.FootButton(foot, ButtonKind.LightBlue, "base.label.shop");
        var buy = ItemHead.InstantButton(foot, UiTextTools.Localize("base.inventory.buy_key"), Theme.FootButton);
        buy.SceneObject.Share();
        var open = ItemHead.FootButton(foot, ButtonKind.Yellow, "base.ui.open_chest_btn");
        window.Add<UiCombineItemsOverlay>(u =>
        {
            u.m_chest = chest;
            u.m_keys = keys;
            // The stat supplies a plain picture, so a UiIcon is added to it for the overlay. This
            // relies on Stat having created a picture from the key's name.
            u.m_keyIcon = keys.Picture!.Add<UiIcon>(icon => icon.m_image = keys.Picture);
            u.m_sliderArea = area;
            u.m_slider = amount;
            u.m_notEnoughKeys = banner;
            u.m_cancelBtn = cancel;
            u.m_openBtn = open;
            u.m_goToShopBtn = shop;
            u.m_buyKeyBtn = buy;
            // Lists the three buttons made by FootButton; the key button is not among them.
            u.m_flashAnimators = [cancel.Get<Animator>()!, open.Get<Animator>()!, shop.Get<Animator>()!];
        });
    }
}
