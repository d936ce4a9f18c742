using Tarvenor.Frame.Orders;

namespace Tarvenor.Model.Alliances;

/// The player's orders that concern the alliance.
public sealed class AllianceOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IAlliancesService Service { get; set; }

    public static OrderKey ClearGiftsKey => new("clear gifts");

    public bool ClearExpiredGifts(Action? done = null) => Sender.Send(ClearGiftsKey, Service, () => Service.ClearExpiredGifts(), done);
}
