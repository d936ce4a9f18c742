/*
 * Answers what the player can build or upgrade next, in which slot, at what cost and for how long.
 * It joins the player's buildings from BuildingsModel with the definitions in StartupData and the
 * bonus sums of ModifierData. GetLowestUpgradableBuilding also asks BuildingRestrictionProvider,
 * which calls back into CanUpgrade and GetCreationCost here.
 */
using Tarvenor.Rules;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Buildings;

/// <summary>What can be built and upgraded, at which price, and where.</summary>
public sealed partial class BuildingDataProvider
{
    /// <summary>
    /// Scratch sets of GetFirstEmptySlot, which does not clear them itself and counts on the
    /// StartupData calls to replace their content.
    /// </summary>
    readonly HashSet<int> m_slots = [];
    readonly HashSet<UiBuildingType> m_allowedBuildingTypes = [];

    public int GetNonIdleCount() => BuildingsModel.GetNonIdleCount();
    public List<int> GetNonIdleSlots(List<int>? reused = null) => BuildingsModel.GetNonIdleSlots(reused);

    public int GetFirstEmptySlot(UiBuildingType type)
    {
        StartupData.GetAllBuildingSlots(m_slots);
        foreach (int slot in m_slots)
        {
            if (At(slot) != null || !StartupData.GetAllowedBuildingsForSlot(slot, m_allowedBuildingTypes)) continue;
            // `Invalid` is content with one allowed type that is not mandatory; a real type must
            // itself be allowed in the slot.
            if (type == UiBuildingType.Invalid ? m_allowedBuildingTypes.Any(allowed => !IsMandatoryBuilding(allowed)) : m_allowedBuildingTypes.Contains(type))
                return slot;
        }
        return -1;
    }

    public int GetLowestUpgradableBuilding(UiBuildingRestriction preventRestriction)
    {
        // The first slot that passes wins, so the order by level is what makes the answer the
        // lowest one.
        foreach (int slot in BuildingsModel.GetIdleSlots().OrderBy(GetLevel))
        {
            var (type, level) = (GetType(slot), GetLevel(slot));
            if (type == UiBuildingType.Pit) continue;
            if (preventRestriction != UiBuildingRestriction.None && (BuildingRestrictionProvider.GetBuildRestriction(type, level) & preventRestriction) != 0)
                continue;
            // Still needed after the mask, which may leave out locks, requirements and the maximum
            // level.
            if (CanUpgrade(type, level)) return slot;
        }
        return -1;
    }

    /// <summary>
    /// Work in progress counts as a yes. Price, locks and requirements are not looked at.
    /// </summary>
    public bool CanCreateOrUpgradeAnyBuilding() =>
        GetFirstEmptySlot(UiBuildingType.Invalid) != -1 || GetNonIdleCount() != 0
            || BuildingsModel.GetIdleSlots().Exists(slot => GetLevel(slot) < GetMaxLevel(slot));

    /// <summary>Only the first requirement of a level counts.</summary>
    public BuildingRequirement GetNextUpgradeRequirement(UiBuildingType type, int level) =>
        StartupData.GetUpgradeRequirement(UiEnumHelper.Convert(type), level + 1) is { } needed
            ? new(UiEnumHelper.Convert(needed.buildingType), needed.level)
            : default;

    /// <summary>
    /// Without a requirement the next level only has to exist: with a maximum of 10, level 9 passes
    /// and 10 does not. With one, the highest building of the needed type decides.
    /// </summary>
    public bool CanUpgrade(UiBuildingType type, int level)
    {
        if (IsLocked(type)) return false;
        var needed = GetNextUpgradeRequirement(type, level);
        return needed.buildingType == UiBuildingType.Invalid
            ? level + 1 <= GetMaxLevel(type)
            : BuildingsModel.GetHighestLevel(UiEnumHelper.Convert(needed.buildingType)) >= needed.level;
    }

    public void GetCreationCost(UiBuildingType type, int level, Construction construction)
    {
        // Has to come before the costs: it drops the last price and stores the sum that
        // SetUmodifiedCost applies to each amount.
        construction.Reset(ModifierData.GetSum(UiModifierTarget.ConstructionCost));
        foreach (var cost in DataOf(type, level)?.cost ?? [])
            if (cost.resourceName != Shr.ResourceName.ResourceName_ANKHS) construction.SetUmodifiedCost(UiEnumHelper.Convert(cost.resourceName), cost.amount);
    }

    public long GetConstructionDurationInSecs(UiBuildingType type, int level) =>
        DataOf(type, level) is { } data ? BuildingWork.Seconds(data.buildTime, ModifierData.GetSum(UiModifierTarget.ConstructionSpeed)) : 0;

    public long GetDestructionDurationSecs(UiBuildingType type, int level) => DataOf(type, level) is { } data
        ? BuildingWork.SecondsToTearDown(data.buildTime, ModifierData.GetSum(UiModifierTarget.ConstructionSpeed),
            (int)StartupData.GetBuildingDeconstructionDivisor())
        : 0;
}
