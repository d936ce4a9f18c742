/*
 * Sends the claim for a visitor's chest through OrderSender; the reward itself reaches
 * VisitorModel by the signal that VisitorService dispatches.
 */
using Tarvenor.Frame.Orders;

namespace Tarvenor.Model.Cities;

/// <summary>The player's order to open the visitor's chest.</summary>
public sealed class VisitorOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IVisitorService Service { get; set; }

    public static OrderKey Key => new("visitor");

    public bool ClaimReward(long visitorId) => Sender.Send(Key, Service, () => Service.ClaimReward(visitorId));
}
