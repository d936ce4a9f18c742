/*
 * Collects the reasons against building or upgrading as combined flags. A new building gathers all
 * that apply, while an existing one stops at a lock, a missing requirement or its maximum level.
 * The price is checked last, by having BuildingDataProvider fill a Construction and comparing it
 * with the city's resources.
 */
using Tarvenor.Ui.Data.Cities;
using static Tarvenor.Vocabulary.UiBuildingRestriction;

namespace Tarvenor.Ui.Data.Buildings;

/// <summary>Checks what the server checks too, so that no button promises what would be refused.</summary>
public sealed class BuildingRestrictionProvider : IBuildingRestrictionProvider
{
    /// <summary>
    /// CanPay looks only at these, so a price in another resource would not lead to
    /// NotEnoughResources.
    /// </summary>
    static readonly UiResourceType[] s_paidWith =
        [UiResourceType.Gold, UiResourceType.Food, UiResourceType.Brick, UiResourceType.WarScroll, UiResourceType.CraftingTome];

    /// <summary>
    /// Refilled by each CanPay, so its content holds only until the next check.
    /// </summary>
    readonly Construction m_construction = new();

    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public IBuildingProgressProvider BuildingProgressProvider { get; set; }
    [Inject] public ICityResourcesDataProvider CityResourcesDataProvider { get; set; }

    public UiBuildingRestriction GetBuildRestriction(UiBuildingType type, int currentLevel)
    {
        // Measured against the maximum number of queues, not the active ones: one busy building
        // with one active queue of two possible does not set the flag.
        var restriction = BuildingDataProvider.GetNonIdleCount() >= BuildingProgressProvider.GetMaximumQueueCount() ? TooManyTasksActive : None;
        if (currentLevel == 0) restriction |= ForNew(type);
        else if (BuildingDataProvider.IsLocked(type)) return restriction | IsLocked | ForPalace(type);
        else if (!BuildingDataProvider.CanUpgrade(type, currentLevel))
            return restriction | (currentLevel < BuildingDataProvider.GetMaxLevel(type) ? BuildingRequirementNotReached : MaxLevelReached);
        return CanPay(type, currentLevel + 1) ? restriction : restriction | NotEnoughResources;
    }

    UiBuildingRestriction ForNew(UiBuildingType type)
    {
        var restriction = None;
        if (BuildingDataProvider.IsMandatoryBuilding(type)) restriction |= IsMandatory;
        if (BuildingDataProvider.IsLocked(type)) restriction |= PalaceLevelNotReached;
        // The palace is named as a way out only if a higher one raises the amount.
        if (BuildingDataProvider.GetRemainingAmount(type) <= 0) restriction |= MaxAmountReached | ForPalace(type);
        // CanUpgrade also fails for a locked type, so such a type carries this flag beside
        // PalaceLevelNotReached.
        if (!BuildingDataProvider.CanUpgrade(type, 0)) restriction |= BuildingRequirementNotReached;
        return restriction;
    }

    /// <summary>A higher palace would help.</summary>
    UiBuildingRestriction ForPalace(UiBuildingType type) => BuildingDataProvider.GetPalaceLevelForAmountIncrease(type) >= 1 ? PalaceLevelNotReached : None;

    bool CanPay(UiBuildingType type, int level)
    {
        BuildingDataProvider.GetCreationCost(type, level, m_construction);
        // A resource that is not in the price costs 0 here.
        return Array.TrueForAll(s_paidWith, resource => CityResourcesDataProvider.GetValue(resource) >= m_construction.GetModifiedCost(resource));
    }
}
