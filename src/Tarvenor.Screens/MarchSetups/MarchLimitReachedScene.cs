/*
 * Assembles the overlay's window in code and hands its parts to UiMarchSetupLimitReachedOverlay.
 * Fill lays out a text, a warning and two ways to get another march, each made by Way, and puts
 * the OK button below them. Nothing here decides which parts are visible; the overlay component
 * receives references to them for that.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.MarchSetups;

/// <summary>Builds the overlay that tells how to get another march.</summary>
[SceneBuilder("Overlay.MarchLimitReached")]
sealed class MarchLimitReachedScene() : OverlayScene("base.title.MarchLimitReached")
{
    protected override void Fill(SceneObject window, PanelPart panel)
    {
        var content = panel.Content;
        content.Lines(UiTextTools.Localize("base.setuparmy.body_march_limit_reached"), Theme.Quiet, align: Align.UpperCenter);
        var warning = content.Lines(
            UiTextTools.Localize("base.modifiers.march_limit_overdrawn"), Theme.Body.In(Theme.Warning), align: Align.UpperCenter, name: "Warning").SceneObject;
        // Both ways have the same build and differ only in icon, so the overlay gets a row, a text
        // and a button for each.
        var (power, powerText, powerButton) = Way(content, "building/TempleOfWar");
        var (vip, vipText, vipButton) = Way(content, "symbol/star");
        content.Box("Gap").Sized(height: 0);
        var ok = content.Shares(Theme.FootButton, name: "Foot")
            .Button(ButtonKind.Green, UiTextTools.Localize("base.ui.OK"), height: Theme.FootButton).SceneObject.Share().Add<UiButton>();
        window.Add<UiMarchSetupLimitReachedOverlay>(overlay =>
        {
            overlay.m_marchLimitOverdrawnWarning = warning;
            overlay.m_divinePowerContainer = power;
            overlay.m_divinePowerText = powerText;
            overlay.m_divinePowerButton = powerButton;
            overlay.m_vipContainer = vip;
            overlay.m_vipText = vipText;
            overlay.m_vipButton = vipButton;
            overlay.m_okButton = ok;
        });
    }

    /// <summary>
    /// Returns the row along with its text and button, so that the overlay can reach the whole way
    /// as well as its parts.
    /// </summary>
    static (SceneObject Row, Text Text, UiButton Button) Way(SceneObject content, string icon)
    {
        const float width = 176;
        var row = content.Row().SceneObject;
        row.Icon(icon, Theme.Row72);
        // Starts empty and is filled through the overlay's field. The text is limited to three
        // lines and is flexible, while the button keeps its fixed width of 176.
        var text = row.Lines("", Theme.Small.In(Theme.Sand100), most: 3, Align.MiddleLeft, "Way");
        text.SceneObject.Flexible();
        var button = row.Button(ButtonKind.LightBlue, UiTextTools.Localize("base.ui.GOTO_BUILDING"));
        return (row, text, button.SceneObject.Sized(width: width).Add<UiButton>());
    }
}
