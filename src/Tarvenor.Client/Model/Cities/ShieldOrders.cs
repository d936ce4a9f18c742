using Tarvenor.Frame.Orders;

namespace Tarvenor.Model.Cities;

/// The player's orders for the shield over the city.
public sealed class ShieldOrders
{
    public static readonly OrderKey Key = new("shield");

    [Inject] public OrderSender Sender { get; set; }
    [Inject] public ICityService Service { get; set; }

    public bool Activate(Action? done = null) => Sender.Send(Key, Service, () => Service.ActivateShield(), done);
    public bool Deactivate(Action? done = null) => Sender.Send(Key, Service, () => Service.DeactivateShield(), done);
}
