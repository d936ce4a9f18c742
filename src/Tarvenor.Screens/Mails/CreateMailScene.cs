/*
 * Lays out the form for a new mail in two columns: a fixed-width one for the recipient, subject,
 * date, time and send button, and a flexible one for the text. The dialog settings and the empty
 * columns come first. UiCreateMail is then added, and its callback creates the controls and stores
 * them in the view's fields.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>Builds the form for a new mail.</summary>
[SceneBuilder("Dialog.CreateMail")]
sealed class CreateMailScene : FullScreenScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.CreateMail";
        dialog.m_hideBottomBar = true;
        screen.Veil();
        var panel = screen.FullPanel(tabs: false);
        var address = panel.Column(name: "Address").Sized(width: Theme.Column);
        var text = panel.Column(name: "Text").Flexible();
        screen.Add<UiCreateMail>(view =>
        {
            view.m_dialog = dialog;
            // Calls on the same column add their controls one after another, so moving a call also
            // moves its control.
            address.Section(UiTextTools.Localize("base.mail.to"));
            view.m_user = address.Words(UiTextTools.Localize("base.mail.to_hint"));
            address.Section(UiTextTools.Localize("base.label.subject"));
            view.m_subject = address.Words();
            (view.m_currentDate, view.m_currentTime) = address.Pair("", "", Theme.Small, Theme.Small);
            address.Space();
            view.m_btSend = address.Button(ButtonKind.Green, UiTextTools.Localize("enums.UiActionButtonType.MailSend"), height: Theme.FootButton)
                .Add<UiButton>();
            text.Section(UiTextTools.Localize("base.mail.text"));
            view.m_body = text.TextArea();
        });
    }
}
