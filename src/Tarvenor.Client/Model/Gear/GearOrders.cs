using Tarvenor.Frame.Orders;

namespace Tarvenor.Model.Gear;

/// The player's orders for the gear of guardians.
public sealed class GearOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IGuardianGearService Service { get; set; }

    public static OrderKey KeyOf(long uniqueId) => new("gear", uniqueId);

    public bool Claim(long uniqueId) => Sender.Send(KeyOf(uniqueId), Service, () => Service.ClaimGear(uniqueId));
}
