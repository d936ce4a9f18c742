using Tarvenor.Frame.Orders;
using Tarvenor.Net;

namespace Tarvenor.Model.HelpRequests;

/// <summary>The player's orders to help the members of the alliance. Both return false while the last one with the same key is pending.</summary>
public sealed class HelpOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IHelpRequestsService Service { get; set; }

    public static OrderKey Key => new("help all");
    public static OrderKey KeyOf(long requestId) => new("help", requestId);

    public bool GrantHelp(long requestId, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOf(requestId), Service, () => Service.GrantHelp(requestId), done, failed);
    public bool AssistAll(Action? done = null) => Sender.Send(Key, Service, () => Service.AssistAll(), done);
}
