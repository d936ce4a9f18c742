/*
 * Lays out an empty question above a footer with a cancel and a confirm button, and hands them to
 * UiKingReassignTitleDialog, which writes the text from its context.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.Inventories;

namespace Tarvenor.Ui.Screens.Thrones;

/// <summary>Builds the question before a title changes hands.</summary>
[SceneBuilder("Overlay.AssignTitle")]
sealed class AssignTitleScene() : OverlayScene("base.thronewars.title_assign")
{
    protected override void Fill(SceneObject window, PanelPart panel)
    {
        var question = panel.Content.Lines("", Theme.Body, most: 4, align: Align.UpperCenter, name: "Question");
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        window.Add<UiKingReassignTitleDialog>(dialog =>
        {
            dialog.m_question = question;
            dialog.m_cancelButton = ItemHead.FootButton(foot, ButtonKind.DarkBlue, "base.ui.CANCEL");
            dialog.m_confirmButton = ItemHead.FootButton(foot, ButtonKind.Green, "base.ui.confirm");
            // The buttons have to be built first, as the animators are taken from them. The dialog
            // registers these with the overlay stack.
            dialog.m_buttonFlashAnimators = [dialog.m_cancelButton.Get<Animator>()!, dialog.m_confirmButton.Get<Animator>()!];
        });
    }
}
