/*
 * Converts modifier targets, sources and types between message values and screen values. Targets
 * are paired by a derived name, sources by a written table, types by a switch that leads to the
 * screens. The target table is built while the class is initialised, when Namesake works through
 * the message targets and consults s_renamedTargets first. After that, Convert only looks values
 * up: Right leads to the screens, Left to the messages.
 */
namespace Tarvenor.Vocabulary.Converters;

/// <summary>Modifiers: what they change, where they come from and what they are.</summary>
public static partial class UiEnumHelper
{
    /// <summary>
    /// Its 15 characters are cut from a member's name before the rest is compared.
    /// </summary>
    const string TARGET_PREFIX = "ModifierTarget_";

    /// <summary>Targets whose names differ. All others are partners by name.</summary>
    static readonly Dictionary<Shr.ModifierTarget, UiModifierTarget> s_renamedTargets = new()
    {
        [Shr.ModifierTarget.ModifierTarget_ENERGY_RECOVERY_RATE] = UiModifierTarget.EnergyRecoveryRatio,
        [Shr.ModifierTarget.ModifierTarget_DECREASE_SPY_DETECTION] = UiModifierTarget.SpyUndetection,
        [Shr.ModifierTarget.ModifierTarget_CAPTURING_CHANCE] = UiModifierTarget.IncreaseImprisonChance,
        [Shr.ModifierTarget.ModifierTarget_DECREASE_CAPTURING_CHANCE] = UiModifierTarget.DecreaseImprisonChance,
        [Shr.ModifierTarget.ModifierTarget_TROOP_T1_TRAIN_COSTS] = UiModifierTarget.TroopT1TrainCost,
        [Shr.ModifierTarget.ModifierTarget_TROOP_T2_TRAIN_COSTS] = UiModifierTarget.TroopT2TrainCost,
        [Shr.ModifierTarget.ModifierTarget_TROOP_T3_TRAIN_COSTS] = UiModifierTarget.TroopT3TrainCost,
        [Shr.ModifierTarget.ModifierTarget_TROOP_T4_TRAIN_COSTS] = UiModifierTarget.TroopT4TrainCost,
        [Shr.ModifierTarget.ModifierTarget_DECREASE_UNDEAD_DEATHS] = UiModifierTarget.ReduceUndeadDeaths,
    };

    /// <summary>
    /// Must stay below s_renamedTargets: static fields are initialised in textual order, and
    /// Namesake reads that dictionary here, which would otherwise still be null.
    /// </summary>
    static readonly EnumPairs<Shr.ModifierTarget, UiModifierTarget> s_modifierTargets = new(
        Shr.ModifierTarget.ModifierTarget_INVALID, UiModifierTarget.Invalid,
        [.. Enum.GetValues<Shr.ModifierTarget>().Select(target => (target, Namesake(target)))]);

    /// <summary>
    /// Written out pair by pair, so a new source needs its own line to be converted in either
    /// direction.
    /// </summary>
    static readonly EnumPairs<Shr.ModifierSource, UiModifierSource> s_modifierSources = new(
        Shr.ModifierSource.ModifierSource_INVALID, UiModifierSource.Invalid,
        (Shr.ModifierSource.ModifierSource_WORLD, UiModifierSource.World),
        (Shr.ModifierSource.ModifierSource_ALLIANCE, UiModifierSource.Alliance),
        (Shr.ModifierSource.ModifierSource_BUILDING, UiModifierSource.Building),
        (Shr.ModifierSource.ModifierSource_DIVINE_POWER, UiModifierSource.DivinePower),
        (Shr.ModifierSource.ModifierSource_MARCH, UiModifierSource.March),
        (Shr.ModifierSource.ModifierSource_SACRIFICED_GUARDIAN, UiModifierSource.SacrificedGuardian),
        (Shr.ModifierSource.ModifierSource_ITEM_BOOST, UiModifierSource.ItemBoost),
        (Shr.ModifierSource.ModifierSource_CITY_GUARDIAN, UiModifierSource.CityGuardian),
        (Shr.ModifierSource.ModifierSource_VIP, UiModifierSource.Vip),
        (Shr.ModifierSource.ModifierSource_TERRITORY, UiModifierSource.Territory),
        (Shr.ModifierSource.ModifierSource_PLAYER_TITLE, UiModifierSource.PlayerTitle));

    public static UiModifierTarget Convert(Shr.ModifierTarget target) => s_modifierTargets.Right(target);
    public static Shr.ModifierTarget Convert(UiModifierTarget target) => s_modifierTargets.Left(target);
    public static UiModifierSource Convert(Shr.ModifierSource source) => s_modifierSources.Right(source);
    public static Shr.ModifierSource Convert(UiModifierSource source) => s_modifierSources.Left(source);

    /// <summary>
    /// Goes by member, so the numbers of the two enumerations need not agree.
    /// </summary>
    public static UiModifierType Convert(Shr.ModifierType type) => type switch
    {
        Shr.ModifierType.ModifierType_TROOP_IMPROVEMENT => UiModifierType.TroopImprovement,
        Shr.ModifierType.ModifierType_BUFF => UiModifierType.Buff,
        Shr.ModifierType.ModifierType_SELF_DEBUFF => UiModifierType.SelfDebuff,
        Shr.ModifierType.ModifierType_ENEMY_DEBUFF => UiModifierType.EnemyDebuff,
        _ => UiModifierType.Invalid,
    };

    /// <summary>
    /// ModifierTarget_TROOP_T1_TRAIN_COSTS would shrink to TROOPT1TRAINCOSTS and miss
    /// TroopT1TrainCost by one letter, hence its entry among the renamed. Enum.Parse throws when no
    /// member fits, and since this runs in a static initialiser, one unmatched target makes the
    /// whole class unusable, not just that value.
    /// </summary>
    static UiModifierTarget Namesake(Shr.ModifierTarget target) =>
        s_renamedTargets.TryGetValue(target, out var renamed)
            ? renamed : Enum.Parse<UiModifierTarget>(target.ToString()[TARGET_PREFIX.Length..].Replace("_", ""), ignoreCase: true);
}
