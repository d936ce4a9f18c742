/*
 * Turns the server's definition of a crafting plan into get-only values with the UI's own enums,
 * all converted once during construction. GuardianGearDataModel builds one for each visible plan
 * and indexes them by id and by slot. The static comparisons are meant for sorting such plans;
 * each looks at a single criterion and returns 0 on a tie, so a full order takes several of them
 * in a row.
 */
using Tarvenor.Model.CityResources;
using Tarvenor.Ui.Data.Gear;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Gear;

/// <summary>A crafting plan: a kind of gear, and what it takes to make one. Costs and salvage amounts list the rarest resource first.</summary>
public sealed class GuardianGearDefinitionData(Resp.GuardianGearDefinition definition, Func<UiResourceType, UiRarity> rarityOf)
{
    /// <summary>The range within which the server rolls one bonus of a new piece.</summary>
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
    /// <summary>
    /// True for the plans in GuardianGearDataModel, which filters out the others before it builds
    /// these objects.
    /// </summary>
    public bool CraftingPlanVisible { get; } = definition.craftingPlanVisible;
    /// <summary>In seconds.</summary>
    public long BaseCraftingTime { get; } = definition.craftingTime;
    public ResourceCost[] Costs { get; } = Convert(definition.craftingCosts, rarityOf);
    public ResourceCost[] SalvageAmounts { get; } = Convert(definition.salvageAmounts, rarityOf);
    public int BindCostsAmount { get; } = definition.requiredMonsterMaterialToBind;
    public ModifierRange[] ModifierRanges { get; } =
        [.. definition.gearModifierRanges.Select(each => new ModifierRange(UiEnumHelper.Convert(each.modifierTarget), each.minRange, each.maxRange))];

    /// <summary>Unlocked plans come first.</summary>
    public static int CompareByLockedState(GuardianGearDefinitionData x, GuardianGearDefinitionData y, IGuardianGearDataProvider gear) =>
        gear.IsLockedByForgeLevel(x).CompareTo(gear.IsLockedByForgeLevel(y));
    /// <summary>
    /// Subtracting enums gives the difference of their numbers, so the order follows the values in
    /// UiRarity. With x = 3 and y = 1 the result is -2, and x comes first.
    /// </summary>
    public static int CompareByRarityDescend(GuardianGearDefinitionData x, GuardianGearDefinitionData y) => y.Rarity - x.Rarity;
    public static int CompareByRarityAscend(GuardianGearDefinitionData x, GuardianGearDefinitionData y) => x.Rarity - y.Rarity;
    /// <summary>The highest tier comes first.</summary>
    public static int CompareByTier(GuardianGearDefinitionData x, GuardianGearDefinitionData y) => y.Tier - x.Tier;
    /// <summary>
    /// Ascending by the enum's number, unlike the comparison by tier.
    /// </summary>
    public static int CompareByCategory(GuardianGearDefinitionData x, GuardianGearDefinitionData y) => x.Category - y.Category;
    /// <summary>
    /// Compares the names as displayed, which are looked up by group id. Plans of the same group
    /// are therefore equal here, even if their tier or rarity differs.
    /// </summary>
    public static int CompareByNameAlphabetically(GuardianGearDefinitionData x, GuardianGearDefinitionData y) =>
        string.Compare(UiTextTools.GetGuardianGearName(x.GroupId), UiTextTools.GetGuardianGearName(y.GroupId), StringComparison.CurrentCulture);

    /// <summary>
    /// The sort is stable, so resources of equal rarity keep the server's order. It runs during
    /// construction, so rarityOf must already know the rarities by then; later changes to them do
    /// not reorder the array.
    /// </summary>
    static ResourceCost[] Convert(List<Shr.Cost> costs, Func<UiResourceType, UiRarity> rarityOf) =>
        [.. costs.Select(each => new ResourceCost(UiEnumHelper.Convert(each.resourceName), each.amount)).OrderByDescending(cost => rarityOf(cost.Resource))];
}
