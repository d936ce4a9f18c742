using Tarvenor.Ui.Framework.Converters;
using static Tarvenor.Ui.Framework.Vocabulary.UiModifierTarget;

namespace Tarvenor.Ui.Data.Modifiers;

/// What the guardian who stays in the city does for it. The server grants his skills as modifiers for as long as he is there.
public sealed partial class ModifierDataProvider
{
    static readonly Dictionary<UiBuildingType, UiModifierTarget[]> s_targetsOfBuildings = new()
    {
        [UiBuildingType.TempleOfWar] = [ResearchSpeed],
        [UiBuildingType.TempleOfProtection] = [ResearchSpeed],
        [UiBuildingType.TempleOfWealth] = [ResearchSpeed],
        [UiBuildingType.Obelisk] = [EnergyRecoveryRatio, ShieldDuration],
        [UiBuildingType.Stronghold] = [FortificationBuildTime, FortificationCosts],
        [UiBuildingType.Watchtower] = [SpyDetection],
        [UiBuildingType.BrickMaker] = [BrickProduction],
        [UiBuildingType.Residence] = [GoldProduction],
        [UiBuildingType.Farm] = [FoodProduction],
        [UiBuildingType.Barracks] =
        [
            TrainSpeed, TroopT1TrainSpeed, TroopT2TrainSpeed, TroopT3TrainSpeed, TroopT4TrainSpeed,
            TroopTrainCosts, TroopT1TrainCost, TroopT2TrainCost, TroopT3TrainCost, TroopT4TrainCost,
        ],
        [UiBuildingType.Storehouse] = [StorehouseSaveAmount, BrickStorehouseCapacity, FoodStorehouseCapacity],
        [UiBuildingType.Treasury] = [TreasurySaveAmount, GoldTreasuryCapacity],
        [UiBuildingType.Hospital] = [AdditionalHospitalization, IncreaseHospitalCapacity, HealCosts, HealTime],
        [UiBuildingType.Cage] = [IncreaseImprisonChance],
    };

    public bool IsBoostedByGuardiansCityBoost(UiModifierTarget target) =>
        ModifierData.GetModifierByTarget(UiEnumHelper.Convert(target))?.GetValueOrDefault(Shr.ModifierSource.ModifierSource_CITY_GUARDIAN) is { Count: > 0 };

    public void GetGuardiansCityBoostTargets(List<UiModifierTarget> targets) =>
        targets.AddRange(GetModifierBySource(Shr.ModifierSource.ModifierSource_CITY_GUARDIAN).Select(modifier => UiEnumHelper.Convert(modifier.appliesTo)));

    public bool IsBuildingBoostedByGuardiansCityBoost(UiBuildingType type) => s_targetsOfBuildings.TryGetValue(type, out var targets) && targets.Any(IsBoostedByGuardiansCityBoost);
    public bool IsResourceBoostedByGuardiansCityBoost(UiResourceType resource) => IsBoostedByGuardiansCityBoost(TargetOf(resource));
}
