/*
 * Maps modifier targets to their icons and marks those that belong to the city. All makes one
 * record per target, and IconOf is the single place that forms the icon's path, which guardian
 * skills, boost items and divine powers also use. Both take the key from
 * GameAssetDatabaseManager.GetModifierKey, so the name of a record and the name of its picture
 * agree.
 */
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Vocabulary;

namespace Tarvenor.Content.Databases;

/// <summary>The icons of all modifier targets. Screens distinguish those for the city from those for marches.</summary>
static class ModifierRecords
{
    /// <summary>
    /// A target that is missing here gets IsCityModifier = false without any error, so a new target
    /// for the city must be added by hand.
    /// </summary>
    static readonly HashSet<UiModifierTarget> s_ofTheCity =
    [
        UiModifierTarget.BrickProduction, UiModifierTarget.FoodProduction, UiModifierTarget.GoldProduction,
        UiModifierTarget.FortificationCosts, UiModifierTarget.FortificationBuildTime,
        UiModifierTarget.TrainSpeed, UiModifierTarget.HealCosts, UiModifierTarget.HealTime, UiModifierTarget.UpkeepReduction,
        UiModifierTarget.ConstructionSpeed, UiModifierTarget.ResearchSpeed,
        UiModifierTarget.TrainCapacity, UiModifierTarget.EnergyRecoveryRatio, UiModifierTarget.ShieldDuration,
        UiModifierTarget.SpyDetection, UiModifierTarget.FreeSpeedUpTime,
        UiModifierTarget.PetFeeding, UiModifierTarget.PapyrusRecovery, UiModifierTarget.TradeCartSpeed,
        UiModifierTarget.CraftSpeed, UiModifierTarget.TreasurySaveAmount,
        UiModifierTarget.StorehouseSaveAmount, UiModifierTarget.TradeFee, UiModifierTarget.TroopT1TrainCost,
        UiModifierTarget.TroopT2TrainCost, UiModifierTarget.TroopT3TrainCost,
        UiModifierTarget.TroopT4TrainCost, UiModifierTarget.TroopT1TrainSpeed, UiModifierTarget.TroopT2TrainSpeed,
        UiModifierTarget.TroopT3TrainSpeed, UiModifierTarget.TroopT4TrainSpeed,
        UiModifierTarget.StaminaRecoveryRate, UiModifierTarget.ConstructionCost,
        UiModifierTarget.BrickStorehouseCapacity, UiModifierTarget.GoldTreasuryCapacity,
        UiModifierTarget.FoodStorehouseCapacity, UiModifierTarget.IncreaseHospitalCapacity,
        UiModifierTarget.IncreaseAllianceHelpTime, UiModifierTarget.AllianceHelpMax,
        UiModifierTarget.AllianceGiftMultiCollect, UiModifierTarget.DecreaseSacrificeTimer,
        UiModifierTarget.TradeCapacity, UiModifierTarget.CeremonyFreeSpeedUpTime,
        UiModifierTarget.ResearchCost, UiModifierTarget.MaxAllianceMembers, UiModifierTarget.TroopTrainCosts, UiModifierTarget.CraftCost,
    ];

    /// <summary>
    /// Walks through the enum instead of a list, so a new target gets a record automatically. It
    /// then also needs a picture, or Find reports the missing path.
    /// </summary>
    public static List<CustomAsset> All(MadeAssets made) =>
        [.. Enum.GetValues<UiModifierTarget>().Except([UiModifierTarget.Invalid]).Select(target => new CustomAsset
        {
            Name = GameAssetDatabaseManager.GetModifierKey(target),
            IsCityModifier = s_ofTheCity.Contains(target),
            IconLocation = made.Find(IconOf(target)),
        })];

    /// <summary>
    /// Only forms the path and does not check that the picture exists; callers pass the result to
    /// MadeAssets.Find. ItemIcons.Of cuts off the leading icons/, so that prefix must remain.
    /// </summary>
    public static string IconOf(UiModifierTarget target) => $"icons/modifier/{GameAssetDatabaseManager.GetModifierKey(target)}";
}
