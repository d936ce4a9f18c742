using Tarvenor.Frame.Orders;
using Tarvenor.Model;
using Tarvenor.Model.Mails;
using Tarvenor.Model.Reports;
using Tarvenor.Model.SystemMails;
using Tarvenor.Net;

namespace Tarvenor.Ui.Hud.MailCommands;

/// <summary>Base class for commands that read, mark and delete mails, system mails and reports.
/// The kind of mail decides which service gets the request.</summary>
public abstract class UiMailCommand : Command
{
    [Inject] public UiMailType MailType { get; set; }
    [Inject] public IMessageService MessageService { get; set; }
    [Inject] public ISystemMessageService SystemMessageService { get; set; }
    [Inject] public IReportService ReportService { get; set; }
    [Inject] public MessageModel MessageModel { get; set; }
    [Inject] public SystemMessageModel SystemMessageModel { get; set; }
    [Inject] public ReportModel ReportModel { get; set; }
    [Inject] public OrderSender OrderSender { get; set; }

    protected IMessageModel Model => MailType switch
    {
        UiMailType.Mail => MessageModel,
        UiMailType.SystemMail => SystemMessageModel,
        _ => ReportModel,
    };

    IService Service => MailType switch
    {
        UiMailType.Mail => MessageService,
        UiMailType.SystemMail => SystemMessageService,
        _ => ReportService,
    };

    protected bool Send(OrderKey key, Action request, Action? done = null, Action<AnswerFailure>? failed = null) =>
        OrderSender.Send(key, Service, request, done, failed);

    /// <summary>Takes messages out of the list at once, and puts them back if the server does not delete them.</summary>
    protected void Delete(OrderKey key, Action request, Action remove, Action done)
    {
        if (OrderSender.IsPending(key)) return;
        var undo = Model.RemoveForNow(remove);
        OrderSender.Send(key, Service, request, done, undo);
    }
}
