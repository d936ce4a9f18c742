using Tarvenor.Frame.Orders;
using Tarvenor.Net;

namespace Tarvenor.Model.Gear;

/// <summary>The player's orders for forge and gear. The forge, and each piece, takes one order at a time: a method returns false while the last one is pending.
/// Missing material is bought through `ResourcePurchaseOrders`, and crafting is sped up through `ItemOrders`.</summary>
public sealed class GearOrders
{
    public static readonly OrderKey ForgeKey = new("forge", 0);
    public static readonly OrderKey InventoryKey = new("gear inventory", 0);

    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IGuardianGearService Service { get; set; }

    public static OrderKey KeyOf(GuardianGear gear) => new("gear", gear.UniqueId);

    public bool Craft(GuardianGearDefinitionData plan, Action? done = null) =>
        Sender.Send(ForgeKey, Service, () => Service.CraftGear(plan.Id, plan.Costs), done);
    public bool Claim(long taskId, Action? done = null) => Sender.Send(ForgeKey, Service, () => Service.ClaimGear(taskId), done);
    public bool CancelCrafting(long taskId, Action? done = null) => Sender.Send(ForgeKey, Service, () => Service.CancelCrafting(taskId), done);

    /// <summary>Binds the piece first if it is unbound.</summary>
    public bool Equip(GuardianGear gear, long uniqueGuardianId, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOf(gear), Service, () => Service.EquipGear(uniqueGuardianId, gear), done, failed);

    public bool Unequip(GuardianGear gear, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOf(gear), Service, () => Service.UnequipGear(gear.GuardianId, gear.UniqueId), done, failed);

    public bool Salvage(GuardianGear gear, Action? done = null) => Sender.Send(KeyOf(gear), Service, () => Service.SalvageGear(gear.UniqueId), done);

    /// <summary>Always asks the server. Screens raise `RequestGuardianGearUnequippedListSignal`, which asks only if the inventory is not loaded.</summary>
    public bool LoadInventory() => Sender.Send(InventoryKey, Service, () => Service.GetUnequippedGuardianGear());
}
