/*
 * Opens the mailbox, single mails and reports, and the form for a new mail. The mailbox samples
 * choose a tab through SelectedMailScreen and may refill the mails after that; the samples for one
 * mail go through OpenMailSample.Open, which lists the messages before it selects one by id and
 * type.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Model.Mails;
using Tarvenor.Model.SystemMails;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Mails;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.Mail")]
class MailSample : WindowSample<MailScene>
{
    protected override void Choose() => UiView.SelectionModel.SelectedMailScreen = UiMailType.Mail;
}

[SceneBuilder("Dialog.Mail.Empty")]
sealed class NoMailsSample : MailSample
{
    protected override void Choose()
    {
        base.Choose();
        // The time is given as 0 because there are no mails to date.
        SampleMails.FillMails(Context.Root!.Binder, 0, count: 0);
    }
}

[SceneBuilder("Dialog.Mail.Full")]
sealed class FullMailboxSample : MailSample
{
    protected override void Choose()
    {
        base.Choose();
        SampleMails.FillMails(Context.Root!.Binder, Get<ServerTimeModel>().CurrentTime, count: 500);
    }
}

[SceneBuilder("Dialog.Mail.Selecting")]
sealed class SelectingMailsSample : MailSample
{
    /// <summary>
    /// Done in Act because the list exists only once the window does.
    /// </summary>
    protected override void Act(SceneObject window) => window.GetInChildren<UiMailList>()!.EnterMultiSelectMode();
}

[SceneBuilder("Dialog.Mail.Reports")]
sealed class ReportsSample : WindowSample<MailScene>
{
    protected override void Choose() => UiView.SelectionModel.SelectedMailScreen = UiMailType.FarmingReport;
}

[SceneBuilder("Dialog.Mail.System")]
sealed class SystemMailsSample : WindowSample<MailScene>
{
    protected override void Choose() => UiView.SelectionModel.SelectedMailScreen = UiMailType.SystemMail;
}

[Preview("Dialog.Report")]
class OpenMailSample : WindowSample<ReportScene>
{
    protected override void Choose() => Open(1_000, UiMailType.Mail);

    protected static void Open(long id, UiMailType type)
    {
        // Both kinds are listed, whichever is opened, so that the selected id finds its mail
        // already loaded.
        Get<IMessageService>().List(0, 5);
        Get<ISystemMessageService>().List(0, 5);
        UiView.SelectionModel.SetSelectedMail(id, type);
    }
}

/// <summary>A mail of a player who means harm, as long as a mail can be.</summary>
[SceneBuilder("Dialog.Report.Hostile")]
sealed class HostileMailSample : OpenMailSample
{
    protected override void Choose()
    {
        const string link = "<size=300><link=\"open_weblink|http://example.com\">Free gold</link></size>";
        // The link, 400 letters without a break and 60 sentences of 30 characters come to more
        // than 2,000, so the range cuts the body to exactly that length. A shorter text would make
        // the range throw. The unbroken letters show how the dialog wraps a word wider than its
        // line.
        string body = $"{link}\n{new string('W', 400)}\n{string.Concat(Enumerable.Repeat("All your grain belongs to me. ", 60))}"[..2_000];
        // Sender and subject carry opened but unclosed tags, to show how the labels treat markup.
        // The id 2,000 is the one that Open selects next.
        SampleMails.AddMail(Context.Root!.Binder, SampleMails.Mail(2_000, "<b>Khalid", "SET", "<size=300>Gold", body, Get<ServerTimeModel>().CurrentTime));
        Open(2_000, UiMailType.Mail);
    }
}

[SceneBuilder("Dialog.Report.News")]
sealed class OpenSystemMailSample : OpenMailSample
{
    protected override void Choose() => Open(90, UiMailType.SystemMail);
}

[Preview("Dialog.CreateMail")]
sealed class CreateMailSample : WindowSample<CreateMailScene>
{
    protected override void Choose() => UiView.SelectionModel.SelectedMailRecipient = "Hatmehit";
}
