/*
 * Builds the overlay with one title entry, a hint and four footer buttons for
 * UiKingTitleInfoOverlay. All four are created here, and the overlay then shows or hides all but
 * the close button, depending on the viewer and the bearer.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.Inventories;

namespace Tarvenor.Ui.Screens.Thrones;

/// <summary>Builds the overlay about one title.</summary>
[SceneBuilder("Overlay.TitleInfo")]
sealed class TitleInfoScene() : OverlayScene("base.title.KingTitlesMenu")
{
    protected override void Fill(SceneObject window, PanelPart panel)
    {
        // Without buttons the entry's two button fields stay null, and its Setup passes over them.
        // A click cannot open the same overlay again.
        var entry = panel.Content.TitleEntry(isButton: false);
        var hint = panel.Content.Lines("", Theme.Small, most: 3, name: "Hint");
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        window.Add<UiKingTitleInfoOverlay>(overlay =>
        {
            overlay.m_throneWarsTitleEntry = entry;
            overlay.m_hint = hint;
            overlay.m_closeButton = ItemHead.FootButton(foot, ButtonKind.DarkBlue, "base.label.close");
            overlay.m_gotoProfileButton = ItemHead.FootButton(foot, ButtonKind.LightBlue, "base.title.PlayerProfile");
            overlay.m_removeButton = ItemHead.FootButton(foot, ButtonKind.Red, "base.thronewars.title_remove");
            overlay.m_assignButton = ItemHead.FootButton(foot, ButtonKind.Green, "base.thronewars.title_assign");
        });
    }
}
