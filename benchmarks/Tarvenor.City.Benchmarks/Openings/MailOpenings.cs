/*
 * Lists the mail screens for the benchmarks, each with a preparation that sets a selection or
 * requests data. The report depends on the first five system messages having been requested
 * beforehand.
 */
using Tarvenor.Model.SystemMails;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;
using static Tarvenor.Benchmarks.Opening;
using static Tarvenor.Benchmarks.RunningGame;

namespace Tarvenor.Benchmarks.Openings;

/// <summary>The mailbox, an opened mail, and the form for a new one.</summary>
sealed class MailOpenings : IOpenings
{
    public IEnumerable<Opening> All =>
    [
        new("Dialog.Mail", () => Show(DialogType.Mail), () => UiView.SelectionModel.SelectedMailScreen = UiMailType.SystemMail),
        new("Dialog.Report", OpenWelcomeMail, () => Get<ISystemMessageService>().List(0, 5)),
        new("Dialog.CreateMail", () => Show(DialogType.CreateMail), () => UiView.SelectionModel.SelectedMailRecipient = "Neferu"),
    ];

    /// <summary>
    /// Opens the message at index 0, so the list must have arrived by then. It is selected before
    /// the dialog that shows it.
    /// </summary>
    static void OpenWelcomeMail()
    {
        UiView.SelectionModel.SetSelectedMail(UiView.Data.SystemMessagesDataProvider.GetId(0), UiMailType.SystemMail);
        Show(DialogType.Report);
    }
}
