/*
 * Stacks a name field, the rule for its characters, a hint, the count of rename items and three
 * buttons in the overlay's panel, then hands them to UiChangeNameDialog. The checks and the
 * answers to clicks are left to that dialog; this code only decides the order and look of the
 * parts.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Inventories;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>Builds the overlay in which the player takes another name.</summary>
[SceneBuilder("Overlay.ChangeName")]
sealed class ChangeNameScene() : OverlayScene("base.title.ChangeName")
{
    protected override void Fill(SceneObject window, PanelPart panel)
    {
        var name = panel.Content.Words();
        panel.Content.Lines(UiTextTools.Localize("base.ui.name_characters"), Theme.Small, name: "Characters");
        // Empty at first but already in the colour for problems; the dialog gets it as m_hint to
        // fill.
        var hint = panel.Content.Lines("", Theme.Small.In(Theme.Negative), name: "Hint");
        var items = panel.Content.Stat(UiTextTools.Localize("base.player_profile.name_items"), "", "item/change_nickname");
        panel.Content.Box("Gap").Sized(height: Theme.Tight);
        var foot = panel.Content.Shares(Theme.PriceButton, name: "Foot");
        var cancel = ItemHead.FootButton(foot, ButtonKind.DarkBlue, "base.ui.CANCEL");
        var confirm = ItemHead.FootButton(foot, ButtonKind.Green, "base.ui.confirm");
        var buy = ItemHead.InstantButton(foot, UiTextTools.Localize("base.ui.confirm"), Theme.PriceButton);
        // Must come before the dialog is filled, which takes an Animator from this button and
        // relies on finding one.
        buy.SceneObject.Share().CanFlash();
        window.Add<UiChangeNameDialog>(dialog =>
        {
            dialog.m_newDisplayName = name;
            // The warning sign is attached to the name field itself, so it moves with it.
            dialog.m_problemIndicator = name.SceneObject.Sign(Sign.Warning, Theme.Negative, Theme.SmallSign).SceneObject;
            dialog.m_hint = hint;
            dialog.m_itemAmountAvailable = items;
            dialog.m_cancelButton = cancel;
            dialog.m_confirmButton = confirm;
            dialog.m_confirmWithAnkhsButton = buy;
            dialog.m_buttonFlashAnimators = [cancel.Get<Animator>()!, confirm.Get<Animator>()!, buy.Get<Animator>()!];
        });
    }
}
