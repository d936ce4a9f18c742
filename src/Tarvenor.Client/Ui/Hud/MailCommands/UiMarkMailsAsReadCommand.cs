namespace Tarvenor.Ui.Hud.MailCommands;

/// <summary>Marks messages as read without loading them.</summary>
public sealed class UiMarkMailsAsReadCommand : UiMailIdsCommand
{
    protected override void Execute(List<long> ids, bool isMail) =>
        Send(MailOrderKeys.Many(MailType), isMail ? () => MessageService.Read(ids) : () => ReportService.Read(ids));
}
