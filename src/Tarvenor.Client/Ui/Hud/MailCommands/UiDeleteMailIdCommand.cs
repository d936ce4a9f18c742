/*
 * Deletes one message through the service of its box, removing it from the list at once and
 * announcing its id when the order is done.
 */
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.MailCommands;

/// <summary>Deletes one message.</summary>
public sealed class UiDeleteMailIdCommand : UiMailIdCommand
{
    [Inject] public UiMailDeletedSignal MailDeletedSignal { get; set; }

    public override void Execute()
    {
        // Copied before the lambdas are made, so that a later change to the injected properties
        // cannot redirect the callbacks to another message or box.
        var (id, type, model) = (MailId, MailOrderKeys.BoxOf(MailType), Model);
        Action request = type switch
        {
            UiMailType.Mail => () => MessageService.Delete(id),
            UiMailType.SystemMail => () => SystemMessageService.Delete(id),
            _ => () => ReportService.Delete(id),
        };
        Delete(MailOrderKeys.Delete(id, type), request, () => model.RemoveMessage(id), () => MailDeletedSignal.Dispatch(id, type));
    }
}
