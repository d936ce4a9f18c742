using Tarvenor.Model.CityResources;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Gear;

/// A kind of gear, and what it takes to make one.
public sealed class GuardianGearDefinitionData(Resp.GuardianGearDefinition definition)
{
    /// The limits within which the forge rolls.
    public readonly record struct ModifierRange(UiModifierTarget ModifierTarget, double MinRelativeValue, double MaxRelativeValue);

    public string Id { get; } = definition.gearId;
    public string GroupId { get; } = definition.groupId;
    public UiGuardianGearSlot Slot { get; } = UiEnumHelper.Convert(definition.gearSlot);
    public UiRarity Rarity { get; } = UiEnumHelper.Convert(definition.gearRarity);
    public UiTier Tier { get; } = UiEnumHelper.Convert(definition.gearTier);
    public UiGuardianGearCategory Category { get; } = UiEnumHelper.Convert(definition.gearCategory);
    public int RequiredGuardianLevel { get; } = definition.requiredGuardianLevelToEquip;
    public int RequiredForgeLevel { get; } = definition.requiredForgeLevelToCraft;
    public long EquipPower { get; } = definition.equipPower;
    public long UnlockPower { get; } = definition.unlockPower;
    public bool GearVisible { get; } = definition.gearVisible;
    public bool CraftingPlanVisible { get; } = definition.craftingPlanVisible;
    /// In seconds.
    public long BaseCraftingTime { get; } = definition.craftingTime;
    public ResourceCost[] Costs { get; } = Convert(definition.craftingCosts);
    public ResourceCost[] SalvageAmounts { get; } = Convert(definition.salvageAmounts);
    public int BindCostsAmount { get; } = definition.requiredMonsterMaterialToBind;
    public ModifierRange[] ModifierRanges { get; } =
        [.. definition.gearModifierRanges.Select(each => new ModifierRange(UiEnumHelper.Convert(each.modifierTarget), each.minRange, each.maxRange))];

    static ResourceCost[] Convert(List<Shr.Cost> costs) => [.. costs.Select(each => new ResourceCost(UiEnumHelper.Convert(each.resourceName), each.amount))];
}
