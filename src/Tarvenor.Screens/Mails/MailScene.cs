/*
 * Fills the panel with the mailbox column and, beside it, a message card that holds only a hint to
 * choose a message. The list and the hint are built first, because the callback of UiMailDialog
 * only stores references to them.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>Builds the mailbox. An opened message is shown beside it, by a dialog of its own.</summary>
[SceneBuilder("Dialog.Mail")]
sealed class MailScene : FullScreenScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_localizeTitle = false;
        screen.Veil(bottom: Theme.BottomBar);
        var footVeil = screen.FootVeil();
        var panel = screen.FullPanel();
        var list = panel.MailList(dialog);
        var hint = panel.MessageCard().Empty("action/m_mails", UiTextTools.Localize("base.mail.choose"));
        screen.Add<UiMailDialog>(view =>
        {
            view.m_dialog = dialog;
            view.m_list = list;
            view.m_footVeil = footVeil;
            view.m_chooseHint = hint;
        });
    }
}
