using Tarvenor.Net;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.MailCommands;

/// <summary>Loads the content of a message, which also marks it as read. If the server refuses, the message is closed instead of loading for ever.</summary>
public sealed class UiReadMailIdCommand : UiMailIdCommand
{
    public override void Execute()
    {
        long id = MailId;
        Send(MailOrderKeys.Read(id, MailType), MailType switch
        {
            UiMailType.Mail => () => MessageService.Read(id),
            UiMailType.SystemMail => () => SystemMessageService.Read(id),
            _ => () => ReportService.Read(id),
        }, failed: failure =>
        {
            if (failure.Kind == AnswerFailureKind.GameError && UiView.SelectionModel.SelectedMailId == id)
                UiView.DialogManager?.CloseCurrent(DialogType.Report);
        });
    }
}
