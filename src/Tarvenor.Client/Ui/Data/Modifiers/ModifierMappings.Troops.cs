using Tarvenor.Ui.Widgets.Values;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Vocabulary.UiModifierTarget;
using static Tarvenor.Vocabulary.UiTroopId;

namespace Tarvenor.Ui.Data.Modifiers;

/// Which modifiers change which values of a troop: those that concern both the troop and the value.
public static partial class ModifierMappings
{
    static readonly UiModifierTarget[] s_allTroops =
        [ArmySpeed, TroopFieldDamage, TroopSiegeDamage, TroopDefense, TroopElementalForce, LootCapacity, UpkeepReduction, TroopTrainCosts, TrainSpeed];
    static readonly UiModifierTarget[] s_infantry = [.. s_allTroops, InfantryDamage, InfantryDefense];
    static readonly UiModifierTarget[] s_cavalry = [.. s_allTroops, CavalryDamage, CavalryDefense];
    static readonly UiModifierTarget[] s_fortifications = [FortificationDamage, FortificationDefense, FortificationCosts, FortificationBuildTime];

    static readonly UiModifierTarget[] s_trainCosts = [TroopT1TrainCost, TroopT2TrainCost, TroopT3TrainCost, TroopT4TrainCost];
    static readonly UiModifierTarget[] s_trainSpeeds = [TroopT1TrainSpeed, TroopT2TrainSpeed, TroopT3TrainSpeed, TroopT4TrainSpeed];

    /// By tier: the troops, and what improves all values of each.
    static readonly (UiTroopAttribute Attribute, UiTroopId[] Troops, UiModifierTarget[] Improvements, UiModifierTarget[] Others)[] s_kinds =
    [
        (UiTroopAttribute.Infantry, [TROOP_T1_DAMAGER, TROOP_T2_DAMAGER, TROOP_T3_DAMAGER, TROOP_T4_DAMAGER],
            [TroopT1Damager, TroopT2Damager, TroopT3Damager, TroopT4Damager], s_infantry),
        (UiTroopAttribute.Cavalry, [TROOP_T1_DEFENDER, TROOP_T2_DEFENDER, TROOP_T3_DEFENDER, TROOP_T4_DEFENDER],
            [TroopT1Defender, TroopT2Defender, TroopT3Defender, TroopT4Defender], s_cavalry),
        (UiTroopAttribute.Siege, [TROOP_T1_SIEGE, TROOP_T2_SIEGE, TROOP_T3_SIEGE, TROOP_T4_SIEGE],
            [TroopT1Siege, TroopT2Siege, TroopT3Siege, TroopT4Siege], [.. s_allTroops, SiegeAttack, SiegeDefense]),
        (UiTroopAttribute.Plunderer, [TROOP_T1_PLUNDERER, TROOP_T2_PLUNDERER, TROOP_T3_PLUNDERER, TROOP_T4_PLUNDERER],
            [TroopT1Plunderer, TroopT2Plunderer, TroopT3Plunderer, TroopT4Plunderer], s_cavalry),
        (UiTroopAttribute.Ranged, [TROOP_T1_RANGED, TROOP_T2_RANGED, TROOP_T3_RANGED, TROOP_T4_RANGED],
            [TroopT1Ranged, TroopT2Ranged, TroopT3Ranged, TroopT4Ranged], [.. s_allTroops, RangedDamage, RangedDefense]),
        (UiTroopAttribute.Undead, [UNDEAD_T1, UNDEAD_T2, UNDEAD_T3, UNDEAD_T4], [UndeadT1, UndeadT2, UndeadT3, UndeadT4],
            [.. s_infantry, ImproveUndead, UndeadDamage, UndeadDefense, UndeadLootCapacity]),
        (UiTroopAttribute.Fortification, [FORTIFICATION_T1_DAMAGER, FORTIFICATION_T2_DAMAGER, FORTIFICATION_T3_DAMAGER, FORTIFICATION_T4_DAMAGER],
            [FortificationT1Damager, FortificationT2Damager, FortificationT3Damager, FortificationT4Damager], s_fortifications),
        (UiTroopAttribute.Trap, [FORTIFICATION_T1_DEFENDER, FORTIFICATION_T2_DEFENDER, FORTIFICATION_T3_DEFENDER, FORTIFICATION_T4_DEFENDER],
            [FortificationT1Defender, FortificationT2Defender, FortificationT3Defender, FortificationT4Defender], s_fortifications),
    ];

    static readonly Dictionary<UiTroopId, UiModifierTarget[]> s_modifiersPerTroopType = s_kinds
        .SelectMany(kind => kind.Troops.Select((troop, tier) => (troop, targets: Of(kind.Improvements[tier], kind.Others, tier))))
        .ToDictionary(each => each.troop, each => each.targets);

    static readonly Dictionary<UiValue.DataType, HashSet<UiModifierTarget>> s_modifiersPerTroopAttribute = new()
    {
        [UiValue.DataType.TroopFieldDamage] = WithImprovements(TroopFieldDamage, UndeadDamage, CavalryDamage, InfantryDamage, RangedDamage),
        [UiValue.DataType.TroopSiegeDamage] = WithImprovements(TroopSiegeDamage, SiegeAttack),
        [UiValue.DataType.FortificationDamage] = WithImprovements(FortificationDamage),
        [UiValue.DataType.TroopSpeed] = WithImprovements(ArmySpeed),
        [UiValue.DataType.TroopLootCapacity] = WithImprovements(LootCapacity, UndeadLootCapacity, AbPlunderCapacity),
        [UiValue.DataType.TroopStrength] = WithImprovements(TroopElementalForce),
        [UiValue.DataType.TroopShield] = WithImprovements(TroopDefense, UndeadDefense, CavalryDefense, InfantryDefense, RangedDefense, SiegeDefense),
        [UiValue.DataType.FortificationDefense] = WithImprovements(FortificationDefense),
        [UiValue.DataType.TroopUpkeep] = WithImprovements(UpkeepReduction),
        [UiValue.DataType.TroopCost] = WithImprovements([TroopTrainCosts, FortificationCosts, .. s_trainCosts]),
    };

    /// Puts the modifiers in place of what the list holds, the most special ones first. Of an unknown troop or another value the list stays as it is.
    /// <param name="targetType">What a march is sent to.</param>
    public static void GetAffectingModifers(UiTroopId troop, UiValue.DataType attribute,
        List<UiModifierTarget> targets, WmEntityType targetType = WmEntityType.None)
    {
        if (!s_modifiersPerTroopType.TryGetValue(troop, out var ofTroop) || !s_modifiersPerTroopAttribute.TryGetValue(attribute, out var ofAttribute)) return;
        targets.Clear();
        foreach (var target in ofTroop)
            if (ofAttribute.Contains(target)) targets.Add(target);
        if (targetType == WmEntityType.AllianceBuilding && ofAttribute.Contains(AbPlunderCapacity)) targets.Add(AbPlunderCapacity);
    }

    /// <param name="tier">1 to 4; others have no modifier of their own.</param>
    public static void GetTrainCostModifiers(int tier, List<UiModifierTarget> targets) => Replace(targets, TroopTrainCosts, s_trainCosts, tier);
    public static void GetTrainSpeedModifiers(int tier, List<UiModifierTarget> targets) => Replace(targets, TrainSpeed, s_trainSpeeds, tier);

    /// `INVALID` for a tier outside 1 to 4 and for attributes that no troop has.
    public static UiTroopId GetTroopId(UiTroopAttribute attribute, int tier)
    {
        foreach (var kind in s_kinds)
            if (kind.Attribute == attribute && tier > 0 && tier <= kind.Troops.Length) return kind.Troops[tier - 1];
        return INVALID;
    }

    static void Replace(List<UiModifierTarget> targets, UiModifierTarget all, UiModifierTarget[] ofTiers, int tier)
    {
        targets.Clear();
        targets.Add(all);
        if (tier > 0 && tier <= ofTiers.Length) targets.Add(ofTiers[tier - 1]);
    }

    static UiModifierTarget[] Of(UiModifierTarget improvement, UiModifierTarget[] others, int tier) =>
        others == s_fortifications ? [improvement, .. others.Reverse()] : [improvement, s_trainCosts[tier], s_trainSpeeds[tier], .. others.Reverse()];

    static HashSet<UiModifierTarget> WithImprovements(params UiModifierTarget[] targets) =>
        [ImproveUndead, .. s_kinds.SelectMany(kind => kind.Improvements), .. targets];
}
