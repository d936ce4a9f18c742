/*
 * Adds one row per benefit to the overlay's panel, each with an icon and a localised text, in the
 * order of the table.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Alliances.Lists;

/// <summary>Builds the overlay with the reasons for joining an alliance.</summary>
[SceneBuilder("Overlay.AllianceJoinBenefits")]
sealed class AllianceJoinBenefitsScene() : OverlayScene("base.title.AllianceJoinBenefits")
{
    /// <summary>
    /// The second part completes the text key: "help" becomes base.alliances.benefit_help. A new
    /// benefit needs a text under such a key.
    /// </summary>
    static readonly (string Icon, string Key)[] s_benefits =
    [
        ("action/m_allianceHelp", "help"), ("action/m_allianceGifts", "gifts"), ("action/m_allianceDivinePowers", "powers"),
        ("power/alliance_reinforcement", "protection"), ("action/m_alliancesRally", "rally"),
    ];

    protected override void Fill(SceneObject window, PanelPart panel)
    {
        foreach (var (icon, key) in s_benefits)
        {
            var row = panel.Content.Row().SceneObject;
            row.Icon(icon, Theme.Row72);
            // The text takes the width beside the icon and may wrap.
            row.Lines(UiTextTools.Localize($"base.alliances.benefit_{key}"), Theme.Body, align: Align.MiddleLeft).SceneObject.Flexible();
        }
    }
}
