/*
 * Holds the fixed table that drives the bonus overview. The list walks Categories by index, a
 * category turns its visible Entries into rows, and the EntryType of a row decides how
 * UiModifierEntryValue works out its value. Relative, Absolute and End are shorthands that create
 * entries while the static initializer of Categories runs. The table holds no player state;
 * IsVisible alone looks at live data, the feature flags.
 */
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Values;
using static Tarvenor.Vocabulary.UiModifierTarget;

namespace Tarvenor.Ui.Screens.Modifiers;

/// <summary>Which bonuses the overview lists, in which categories and order, and what kind of value each row shows.</summary>
public static class ModifierOverviewDefinition
{
    /// <summary>
    /// StaticModifiers is 0 and thus the default, so a category that sets no ContentType shows its
    /// rows.
    /// </summary>
    public enum CategoryContentType
    {
        StaticModifiers = 0,
        /// <summary>
        /// Such a category needs no Entries: its row list is switched off, and the shared block of
        /// sacrifice boosts is moved in instead.
        /// </summary>
        SacrificeBoosts = 1,
    }

    public enum ModifierEntryType
    {
        /// <summary>
        /// Shows the relative part of the sum, and drops an absolute part even if there is one.
        /// </summary>
        RelativeModifier = 0,
        /// <summary>
        /// The reverse: shows the absolute part, and drops the relative one.
        /// </summary>
        AbsoluteModifier = 1,
        /// <summary>Not the bonus but what comes of it, such as the size of a march.</summary>
        AbsoluteEndValueDefault = 2,
        /// <summary>The same for a limit of the player's alliance.</summary>
        AbsoluteEndValueAlliance = 3,
    }

    /// <summary>
    /// The order here is the order on screen, for categories and for the rows in them. The first
    /// row of the first category is chosen when the overview opens, so that category must keep at
    /// least one visible row; FoodProduction, which has no flag, fills that place.
    /// </summary>
    public static IReadOnlyList<ModifierCategoryDefinition> Categories { get; } =
    [
        new("economy", "resource/m_gold",
        [
            .. Relative(FoodProduction, BrickProduction, GoldProduction, FoodStorehouseCapacity, BrickStorehouseCapacity, GoldTreasuryCapacity),
            .. Absolute(StorehouseSaveAmount, TreasurySaveAmount),
            .. Relative(UpkeepReduction, EnergyRecoveryRatio, TradeCapacity),
            End(TradeFee, UiValue.DataType.BuildingBonusValue, UiBuildingType.Marketplace),
        ]),
        new("building", "action/m_buildingUpgrade",
        [
            .. Relative(ConstructionSpeed, ConstructionCost),
            End(FreeSpeedUpTime, UiValue.DataType.FreeSpeedUpTime),
            End(CeremonyFreeSpeedUpTime, UiValue.DataType.CeremonyFreeSpeedupTime),
            .. Relative(ResearchSpeed, ResearchCost),
            new(ModifierEntryType.RelativeModifier, CraftSpeed) { FeatureFlag = FeatureFlags.ENABLE_CRAFTING },
        ]),
        new("training", "building/Barracks",
            [
                .. Relative(TrainSpeed, TrainCapacity, TroopTrainCosts, FortificationBuildTime,
                    FortificationCosts, HealTime, HealCosts, IncreaseHospitalCapacity),
            ]),
        new("war", "action/m_inventoryCategoryWar",
        [
            .. Relative(TroopFieldDamage, InfantryDamage, CavalryDamage, RangedDamage, TroopSiegeDamage, SiegeAttack, TroopElementalForce),
            .. Relative(UndeadDamage, ImproveUndead, ZombismRatio, DecreaseTroopDefense, DecreaseFortificationDamage),
        ]),
        new("defence", "building/Stronghold",
        [
            .. Relative(TroopDefense, InfantryDefense, CavalryDefense, RangedDefense, SiegeDefense, UndeadDefense, FortificationDamage, FortificationDefense),
            .. Relative(DecreaseTroopFieldDamage, HospitalizationRatio, ReinforcementCapacity, SpyDetection),
            End(ShieldDuration, UiValue.DataType.ShieldTotalDuration),
        ]),
        new("marches", "action/m_map",
        [
            End(MarchSize, UiValue.DataType.MarchTotalSize),
            End(MarchAmount, UiValue.DataType.MarchesTotalAmount),
            End(MarchPreset, UiValue.DataType.MarchPresets),
            .. Relative(ArmySpeed, LootCapacity, PlunderSpeed, StaminaRecoveryRate, RallyAttackCapacity, SpyAccuracy),
        ]),
        new("guardians", "building/Pit",
        [
            .. Relative(FireDamage, IceDamage, EarthDamage, ThunderDamage, FireProtection, IceProtection, EarthProtection, ThunderProtection),
            .. Relative(IncreaseImprisonChance, DecreaseSacrificeTimer),
        ]),
        new("alliance", "action/m_alliances",
        [
            .. Absolute(AllianceHelpMax),
            new(ModifierEntryType.AbsoluteEndValueAlliance, MaxAllianceMembers),
            new(ModifierEntryType.AbsoluteEndValueAlliance, MaxRallyParticipants),
            .. Relative(AbConstructionSpeed, AbRepairSpeed, AbBuildingCapacity, AbPlunderSpeed),
        ]),
        new("sacrifice", "building/Cage", []) { ContentType = CategoryContentType.SacrificeBoosts },
    ];

    /// <summary>
    /// Takes the position in Categories: 0 is "economy", 8 is "sacrifice", and an index outside the
    /// table throws.
    /// </summary>
    public static ModifierCategoryDefinition GetModifierCategoryDefinition(int category) => Categories[category];
    /// <summary>
    /// Counts hidden entries too, so the index can differ from the row's place on screen. Category
    /// 1, entry 6 is CraftSpeed even while its flag hides it.
    /// </summary>
    public static ModifierEntryDefinition GetModifierEntryDefinition(int category, int entry) => Categories[category].Entries[entry];

    static IEnumerable<ModifierEntryDefinition> Relative(params UiModifierTarget[] targets) => Rows(ModifierEntryType.RelativeModifier, targets);
    static IEnumerable<ModifierEntryDefinition> Absolute(params UiModifierTarget[] targets) => Rows(ModifierEntryType.AbsoluteModifier, targets);
    /// <summary>
    /// Select is lazy, but the spreads in Categories run it once, so the entries are lasting
    /// objects.
    /// </summary>
    static IEnumerable<ModifierEntryDefinition> Rows(ModifierEntryType type, UiModifierTarget[] targets) =>
        targets.Select(t => new ModifierEntryDefinition(type, t));

    /// <summary>
    /// The building is needed where the value depends on one, as TradeFee does on the Marketplace.
    /// Invalid makes ShowEndValue skip the lookup of slot and level.
    /// </summary>
    static ModifierEntryDefinition End(UiModifierTarget target, UiValue.DataType value, UiBuildingType building = UiBuildingType.Invalid) =>
        new(ModifierEntryType.AbsoluteEndValueDefault, target) { AbsoluteDataType = value, AbsoluteBuildingType = building };

    /// <param name="Icon">Group and key of the category's picture.</param>
    public sealed record ModifierCategoryDefinition(string Id, string Icon, IReadOnlyList<ModifierEntryDefinition> Entries)
    {
        public CategoryContentType ContentType { get; init; }

        /// <summary>
        /// Id is part of the text key: "war" gives "base.modifiers.category_war". A new or renamed
        /// Id needs a text under the matching key.
        /// </summary>
        public string GetTitleLocaKey() => $"base.modifiers.category_{Id}";
    }

    /// <param name="Target">Gives the row its name and its sources, also when it shows an end value.</param>
    public sealed record ModifierEntryDefinition(ModifierEntryType EntryType, UiModifierTarget Target)
    {
        /// <summary>The row is hidden while this flag is off.</summary>
        public string FeatureFlag { get; init; } = "";
        /// <summary>
        /// Set through End, and read just for entries of type AbsoluteEndValueDefault. In other
        /// entries it holds the enum's default, which means nothing.
        /// </summary>
        public UiValue.DataType AbsoluteDataType { get; init; }
        public UiBuildingType AbsoluteBuildingType { get; init; }

        public string GetTitleLocaKey() => UiTextTools.GetModifierTargetNameLocaKey(Target);

        /// <summary>
        /// A row without a flag is visible. A row with one is also visible while the flag provider
        /// is missing or not yet initialized, and hides when the loaded flags say it is off. The
        /// category asks while it fills its rows, so a flag that changes later takes effect at the
        /// next Initialize.
        /// </summary>
        public bool IsVisible() =>
            FeatureFlag == "" || UiView.Data.FeatureFlagDataProvider is not { FeatureFlagsInitialized: true } flags || flags.IsFeatureActive(FeatureFlag);
    }
}
