namespace Tarvenor.Ui.Hud.MailCommands;

/// Loads the content of a message, which also marks it as read.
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
        });
    }
}
