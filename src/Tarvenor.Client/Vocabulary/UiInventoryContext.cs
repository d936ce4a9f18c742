/*
 * Tells the inventory its purpose; the speed-ups are scattered over 0 to 3, 7, 10 and 13, so they
 * can't be tested as one range.
 */
namespace Tarvenor.Vocabulary;

/// <summary>For what the inventory was opened.</summary>
public enum UiInventoryContext
{
    Invalid = -1,
    SpeedUpBuilding = 0,
    SpeedUpTrain = 1,
    SpeedUpHeal = 2,
    SpeedUpCeremony = 3,
    GuardianXp = 4,
    ResourceRequired = 5,
    ResourceType = 6,
    SpeedUpMarch = 7,
    ResurrectGuardian = 8,
    GuardianMaterial = 9,
    SpeedUpDivinePower = 10,
    TimeBoostItem = 11,
    ShieldUp = 12,
    SpeedUpCrafting = 13,
    CraftingMaterialRequired = 14,
}
