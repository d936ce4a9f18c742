namespace Tarvenor.Ui.Hud.MailCommands;

/// Marks all messages of a box but some as read.
public sealed class UiMarkAllMailsExceptAsReadCommand : UiMailIdsCommand
{
    protected override void Execute(List<long> ids, bool isMail) =>
        Send(MailOrderKeys.Many(MailType), isMail ? () => MessageService.ReadAllExcept(ids) : () => ReportService.ReadAllExcept(ids));
}
