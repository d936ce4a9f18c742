using Tarvenor.Frame.Orders;

namespace Tarvenor.Model.Mails;

/// <summary>The player's orders about mails, apart from reading and deleting them.</summary>
public sealed class MailOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IMessageService Service { get; set; }

    public static OrderKey SendKey => new("send mail");
    public static OrderKey ClaimKey(long mailId) => new("claim mail", mailId);

    public bool Send(string subject, string body, List<string> recipients, Action done) =>
        Sender.Send(SendKey, Service, () => Service.Create(subject, body, recipients), done);

    public bool SendToAlliance(string subject, string body, int allianceId, Action done) =>
        Sender.Send(SendKey, Service, () => Service.CreateAllianceMail(subject, body, allianceId), done);

    /// <summary>Claims the rewards that lie in a mail.</summary>
    public bool Claim(long mailId, Action done) => Sender.Send(ClaimKey(mailId), Service, () => Service.ClaimRewards(mailId), done);

    /// <summary>Complains about a mail.</summary>
    public bool Report(long mailId, string reason, Action done) =>
        Sender.Send(new("report mail", mailId), Service, () => Service.Report(mailId, reason), done);
}
