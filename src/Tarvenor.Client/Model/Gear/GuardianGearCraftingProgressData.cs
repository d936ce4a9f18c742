/*
 * Copies the values of a crafting task out of the server's message, so that they outlive the list,
 * which the data model recycles after reading it.
 */
namespace Tarvenor.Model.Gear;

/// <summary>Work in the forge, on the server's clock.</summary>
public readonly record struct GuardianGearCraftingProgressData(string GearId, long CraftingStartedAtTimestamp, long CraftingFinishedAtTimestamp, long UniqueId)
{
    public static readonly GuardianGearCraftingProgressData INVALID = new("INVALID", -1, -1, -1);

    public GuardianGearCraftingProgressData(Resp.CraftingProgressItem item)
        : this(item.itemId, item.craftingStartedAt, item.craftingFinishedAt, item.uniqueId) { }
}
