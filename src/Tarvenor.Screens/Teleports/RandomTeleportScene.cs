/*
 * Fills the overlay's panel from top to bottom with the explanation, the energy price and a foot
 * of three buttons, and hands the price and the buttons to UiRandomTeleportDialog. The dialog sets
 * the amounts, the clicks and which of the teleport and energy buttons is visible, so nothing here
 * depends on the player's energy.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Screens.MapCards;

namespace Tarvenor.Ui.Screens.Teleports;

/// <summary>Builds the question whether the obelisk shall move the city to a random tile.</summary>
[SceneBuilder("Overlay.RandomTeleport")]
sealed class RandomTeleportScene() : OverlayScene("base.title.RandomTeleport")
{
    protected override void Fill(SceneObject window, PanelPart panel)
    {
        var head = panel.Content.Line(24, name: "About");
        head.Icon("action/m_useTeleport", CardFrame.PICTURE);
        head.Lines(UiTextTools.Localize("base.map.teleport_random_text"), Theme.Body, most: 5).SceneObject.Share();
        var energy = panel.Content.Price("resource/m_energy", UiTextTools.GetResourceTypeName(UiResourceType.Energy));
        panel.Content.Box("Gap").Sized(height: 0);
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        window.Add<UiRandomTeleportDialog>(view =>
        {
            view.m_energy = energy;
            view.m_cancelButton = ItemHead.FootButton(foot, ButtonKind.DarkBlue, "base.ui.CANCEL");
            view.m_teleportButton = ItemHead.FootButton(foot, ButtonKind.Green, "base.label.teleport");
            view.m_getEnergyButton = ItemHead.FootButton(foot, ButtonKind.LightBlue, "base.map.get_energy");
            // Read only after the three buttons are set. Each must carry an Animator, because the
            // dialog registers these with the overlay stack when it adds its listeners.
            view.m_buttonFlashAnimators =
            [
                view.m_cancelButton.Get<Animator>()!,
                view.m_teleportButton.Get<Animator>()!,
                view.m_getEnergyButton.Get<Animator>()!,
            ];
        });
    }
}
