using Tarvenor.Model.CityResources;
using Tarvenor.Net;

namespace Tarvenor.Model.Gear;

/// <summary>Crafts, equips and salvages the gear of guardians. Screens send through `GearOrders`.</summary>
public interface IGuardianGearService : IService
{
    Promise<Resp.CraftingProgressItemList> CraftGear(string gearId, IReadOnlyList<ResourceCost> expectedCosts);
    /// <param name="uniqueId">The id of the crafting task.</param>
    Promise<Resp.ClaimedGuardianGear> ClaimGear(long uniqueId);
    /// <param name="uniqueId">The id of the crafting task.</param>
    Promise<Resp.CraftingProgressItemList> CancelCrafting(long uniqueId);
    Promise<Resp.GuardianGearList> GetUnequippedGuardianGear();
    /// <summary>An unbound piece is bound to the guardian, which costs the guardian's material.</summary>
    Promise<Resp.GuardianGear> EquipGear(long uniqueGuardianId, GuardianGear gear);
    Promise<Resp.GuardianGear> UnequipGear(long uniqueGuardianId, long uniqueGearId);
    /// <summary>The promise is resolved by the push that deletes the piece.</summary>
    Promise<Resp.GuardianGear> SalvageGear(long uniqueGearId);
}
