using Tarvenor.Frame.Orders;

namespace Tarvenor.Model.HelpRequests;

/// The player's order to help the members of the alliance.
public sealed class HelpOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IHelpRequestsService Service { get; set; }

    public static OrderKey Key => new("help all");

    public bool AssistAll(Action? done = null) => Sender.Send(Key, Service, () => Service.AssistAll(), done);
}
