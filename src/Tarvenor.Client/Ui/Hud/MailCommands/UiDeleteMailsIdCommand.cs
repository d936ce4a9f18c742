/*
 * Deletes the chosen mails or reports in one request, hiding them from the list in the meantime.
 */
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.MailCommands;

/// <summary>Deletes several messages.</summary>
public sealed class UiDeleteMailsIdCommand : UiMailIdsCommand
{
    [Inject] public UiMailsDeletedSignal MailsDeletedSignal { get; set; }

    protected override void Execute(List<long> ids, bool isMail)
    {
        var (type, model) = (MailOrderKeys.BoxOf(MailType), Model);
        Action request = isMail ? () => MessageService.Delete(ids) : () => ReportService.Delete(ids);
        // The key is shared by the other bulk orders on this box, so nothing is removed or sent
        // while one of them is pending.
        Delete(MailOrderKeys.Many(type), request, () => model.RemoveMessages(ids), () => MailsDeletedSignal.Dispatch(-1, type));
    }
}
