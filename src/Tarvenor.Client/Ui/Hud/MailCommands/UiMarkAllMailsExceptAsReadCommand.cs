namespace Tarvenor.Ui.Hud.MailCommands;

/// <summary>Marks all messages of a box but some as read.</summary>
public sealed class UiMarkAllMailsExceptAsReadCommand : UiMailIdsCommand
{
    protected override void Execute(List<long> ids, bool isMail) =>
        Send(MailOrderKeys.Many(MailType), isMail ? () => MessageService.ReadAllExcept(ids) : () => ReportService.ReadAllExcept(ids));
}
