/*
 * Deletes all mails or reports except the given ids, taking them from the list at once through the
 * Delete method of the base class.
 */
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.MailCommands;

/// <summary>Deletes all messages of a box but some.</summary>
public sealed class UiDeleteAllMailsExceptIdCommand : UiMailIdsCommand
{
    [Inject] public UiMailsDeletedSignal MailsDeletedSignal { get; set; }

    protected override void Execute(List<long> ids, bool isMail)
    {
        // Held in locals so that the callbacks, which may run later, use this call's values.
        var (type, model) = (MailOrderKeys.BoxOf(MailType), Model);
        Action request = isMail ? () => MessageService.DeleteAllExcept(ids) : () => ReportService.DeleteAllExcept(ids);
        Delete(MailOrderKeys.Many(type), request, () => model.RemoveAllMessagesExcept(ids), () => MailsDeletedSignal.Dispatch(-1, type));
    }
}
