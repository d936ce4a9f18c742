using Tarvenor.Frame.Orders;

namespace Tarvenor.Model.Buildings;

/// <summary>The player's orders for buildings. Each slot takes one order at a time: a method returns false while the slot's last order is pending.</summary>
public sealed class BuildingOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IBuildingsService Service { get; set; }

    public static OrderKey KeyOf(int slotId) => new("building", slotId);

    public bool IsPending(int slotId) => Sender.IsPending(KeyOf(slotId));

    /// <summary>A premium cost of 0 starts the usual timed work; a greater one finishes it at once.</summary>
    public bool Create(int slotId, UiBuildingType type, int premiumCost, long queueId, Action? done = null) =>
        Send(slotId, () => Service.Create(slotId, type, premiumCost, queueId), done);

    public bool Upgrade(int slotId, UiBuildingType type, int premiumCost, long queueId, Action? done = null) =>
        Send(slotId, () => Service.Upgrade(slotId, type, premiumCost, queueId), done);

    public bool Destruct(int slotId, UiBuildingType type, long queueId) => Send(slotId, () => Service.Destruct(slotId, type, 0, queueId));
    public bool Cancel(int slotId, UiBuildingType type) => Send(slotId, () => Service.Cancel(slotId, type));
    public bool Move(int slotId, int newSlotId) => Send(slotId, () => Service.Move(slotId, newSlotId));
    public bool RequestHelp(int slotId) => Send(slotId, () => Service.RequestHelp(slotId));

    bool Send(int slotId, Action send, Action? done = null) => Sender.Send(KeyOf(slotId), Service, send, done);
}
