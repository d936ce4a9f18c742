/*
 * Gathers the orders around the shield in one place. Raising and lowering it go through
 * OrderSender under the same key, with the request as a delegate that the sender calls. Freeing
 * guardians and recalling marches are passed on to the orders of those areas.
 */
using Tarvenor.Frame.Orders;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.Marches;

namespace Tarvenor.Model.Cities;

/// <summary>The player's orders for the shield over the city, and for removing what prevents it.</summary>
public sealed class ShieldOrders
{
    public static readonly OrderKey Key = new("shield");

    [Inject] public OrderSender Sender { get; set; }
    [Inject] public ICityService Service { get; set; }
    [Inject] public GuardianOrders Guardians { get; set; }
    [Inject] public MarchOrders Marches { get; set; }

    public bool Activate(Action? done = null) => Sender.Send(Key, Service, () => Service.ActivateShield(), done);
    public bool Deactivate(Action? done = null) => Sender.Send(Key, Service, () => Service.DeactivateShield(), done);
    public bool SetAllGuardiansFree() => Guardians.SetAllFree();
    public bool Recall(long marchId) => Marches.Recall(marchId);
}
