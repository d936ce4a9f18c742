/*
 * Answers whether an order of troops can be trained, as a set of flags that may hold several
 * reasons at once. GetTroopRestriction gathers them: it asks LockedBy, GetPossibleTrainingCount
 * and CanBeProduced, then looks at running tasks and stocks. Fortifications are measured against
 * the stronghold, other troops against the city's training capacity. The class keeps no results,
 * so each call reads the injected providers and models afresh.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Troops;

/// <summary>Compares an order of troops with what barracks, stronghold and stocks allow.</summary>
public sealed class TroopRestrictionProvider : ITroopRestrictionProvider
{
    [Inject] public ITroopDataProvider TroopData { get; set; }
    [Inject] public IBuildingDataProvider BuildingData { get; set; }
    [Inject] public ICityResourcesDataProvider CityResources { get; set; }
    [Inject] public DivinePowersModel DivinePowersModel { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public ITroopProgressProvider TroopProgressProvider { get; set; }

    public UiTroopRestriction GetTroopRestriction(UiTroopId troopType, int troopAmount, bool premium)
    {
        var restriction = UiTroopRestriction.None;
        bool isFortification = TroopData.IsFortification(troopType);
        if (isFortification && BuildingData.IsLocked(UiBuildingType.Stronghold)) restriction |= UiTroopRestriction.BuildingLocked;
        if (LockedBy(troopType) != null) restriction |= UiTroopRestriction.DivinePowerNotYetActivated;
        int possible = GetPossibleTrainingCount(troopType, premium);
        // An empty order also counts as exceeding when there is no room: possible 0 and amount 0
        // sets the flag, possible 50 and amount 0 does not.
        if (possible < troopAmount || possible == 0 && troopAmount == 0)
        {
            restriction |= UiTroopRestriction.TrainingCapacityExceeded;
            if (IsMaxedOut(isFortification ? UiBuildingType.Stronghold : UiBuildingType.Barracks)) restriction |= UiTroopRestriction.MaxedOut;
        }
        if (!CanBeProduced(troopType)) restriction |= UiTroopRestriction.CannotBeProduced;
        // Premium orders skip the task limit and the stock check, so those two flags appear only
        // for ordinary orders.
        if (premium) return restriction;
        if (TroopData.GetActiveTaskCount(TroopData.GetCategory(troopType)) >= TroopData.GetMaxSimultaneousTaskCount())
            restriction |= UiTroopRestriction.TooManyTasksActive;
        if (TroopData.GetAffordableCount(troopType) < troopAmount) restriction |= UiTroopRestriction.NotEnoughResources;
        return restriction;
    }

    /// <summary>What costs nothing cannot be trained.</summary>
    public bool CanBeProduced(UiTroopId troopType)
    {
        // Missing troop data or a missing cost list becomes an empty list, which ends in false.
        foreach (var cost in StartupDataModel.GetTroopData(troopType)?.cost ?? [])
            if (TroopData.GetCost(troopType, UiEnumHelper.Convert(cost.resourceName), 1) > 0) return true;
        return false;
    }

    /// <summary>
    /// For ordinary troops, a maximum of 500 with a value of 120 leaves 380, or 500 with premium.
    /// </summary>
    public int GetPossibleTrainingCount(UiTroopId troopType, bool premium)
    {
        if (!TroopData.IsFortification(troopType))
            return (int)(CityResources.GetMaximum(UiResourceType.TrainCapacity) - (premium ? 0 : CityResources.GetValue(UiResourceType.TrainCapacity)));

        int level = BuildingData.GetCurrentMandatoryBuildingLevel(UiBuildingType.Stronghold);
        if (level == 0 || StartupDataModel.GetBuildingData(Shr.BuildingType.BuildingType_STRONGHOLD, level) is not { } stronghold) return 0;
        int inTraining = TroopProgressProvider.GetProducedAmount(TroopProgressProvider.GetProducedFortificationType());
        // Training units take up room even for premium. With 1000 supported, 50 in training and
        // 900 standing, room is 50; a capacity of 200 then yields min(150, 50) = 50.
        int room = (stronghold.supported?.amount ?? 0) - inTraining - TroopData.GetTotalFortificationsAmount();
        return Math.Min((stronghold.capacity?.capacity ?? 0) - (premium ? 0 : inTraining), room);
    }

    /// <summary>
    /// Returns null if no power unlocks the troop or its power has a level above 0; a power without
    /// an active entry still locks.
    /// </summary>
    public string? LockedBy(UiTroopId troopType) =>
        DivinePowersModel.Tree.GetUnlockingDivinePower(troopType) is { } power && DivinePowersModel.GetActiveDivinePower(power) is not { currentLevel: > 0 }
            ? power
            : null;

    /// <summary>The building cannot grow to take more.</summary>
    bool IsMaxedOut(UiBuildingType type) => BuildingData.GetCurrentMandatoryBuildingLevel(type) is var level and > 0 && level >= BuildingData.GetMaxLevel(type);
}
