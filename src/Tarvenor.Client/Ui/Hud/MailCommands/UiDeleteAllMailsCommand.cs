/*
 * Asks the service of the chosen box to delete everything in it. Unlike the other delete commands
 * it goes through Send, so no messages are taken from the list ahead of the answer.
 */
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.MailCommands;

/// <summary>Empties a box.</summary>
public sealed class UiDeleteAllMailsCommand : UiMailCommand
{
    [Inject] public UiMailsDeletedSignal MailsDeletedSignal { get; set; }

    public override void Execute()
    {
        var type = MailOrderKeys.BoxOf(MailType);
        Action request = type switch
        {
            UiMailType.Mail => () => MessageService.DeleteAll(),
            UiMailType.SystemMail => () => SystemMessageService.DeleteAll(),
            _ => () => ReportService.DeleteAll(),
        };
        Send(MailOrderKeys.Many(type), request, () => MailsDeletedSignal.Dispatch(-1, type));
    }
}
