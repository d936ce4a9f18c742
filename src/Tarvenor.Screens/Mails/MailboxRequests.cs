using Tarvenor.Model.Mails;
using Tarvenor.Model.Reports;
using Tarvenor.Model.SystemMails;
using Tarvenor.Net;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>Requests the headers of messages from the service that is responsible for their mailbox.</summary>
public sealed class MailboxRequests
{
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public IMessageService MailService { get; set; }
    [Inject] public ISystemMessageService SystemMessageService { get; set; }
    [Inject] public IReportService ReportService { get; set; }

    /// <summary>The headers arrive as a change of the mailbox.</summary>
    /// <param name="start">The index in the mailbox; 0 is the newest message.</param>
    public void List(UiMailType mailbox, int start, int count, Action<AnswerFailure> onFailed)
    {
        var (service, send) = mailbox switch
        {
            UiMailType.Mail => (MailService.ServiceName, () => MailService.List(start, count)),
            UiMailType.SystemMail => (SystemMessageService.ServiceName, () => SystemMessageService.List(start, count)),
            _ => (ReportService.ServiceName, (Action)(() => ReportService.List(start, count))),
        };
        AnswerWatch.Run<object>(service, send, _ => { }, onFailed);
    }
}
