/*
 * Gathers once, when the class is first used, the targets that a fight reads: those of the troop
 * values for all kinds and tiers, the counter bonuses, the elements and a list of single ones.
 * `Count` then only looks a target up in that set.
 */
using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Rules.Battles;

/// <summary>Determines which modifiers have an effect in battles.</summary>
public static class BattleModifiers
{
    /// <summary>
    /// Must stay above `s_targets`: static fields are initialised in textual order, and the query
    /// there would find null.
    /// </summary>
    static readonly TroopValue[] s_values =
        [TroopValue.FieldDamage, TroopValue.SiegeDamage, TroopValue.Defense, TroopValue.FortificationDamage, TroopValue.FortificationDefense];

    /// <summary>
    /// The single targets repeat those that `BattleSide` and `Unit` name, so a target newly read
    /// there must be added here too, or `Count` denies it.
    /// </summary>
    static readonly HashSet<Shr.ModifierTarget> s_targets =
    [
        .. from kind in TroopTable.All
           from tier in Enumerable.Range(1, TroopTable.TIERS)
           from value in s_values
           from target in TroopModifiers.Of(kind.IdOf(tier), value)
           select target,
        .. Counters.Bonuses,
        .. Elements.All.SelectMany(element => new[] { element.Damage, element.Protection }),
        ModifierTarget_TROOP_ELEMENTAL_FORCE, ModifierTarget_ALL_ELEMENTAL_PROTECTION,
        ModifierTarget_DECREASE_TROOP_FIELD_DAMAGE, ModifierTarget_DECREASE_TROOP_SIEGE_DAMAGE, ModifierTarget_DECREASE_FORTIFICATION_DAMAGE,
        ModifierTarget_DECREASE_TROOP_DEFENSE, ModifierTarget_ENEMY_DEFENSE_REDUCTION,
        ModifierTarget_HOSPITALIZATION_RATIO, ModifierTarget_DECREASE_HOSPITALIZATION_RATIO,
        ModifierTarget_ZOMBISM_RATIO, ModifierTarget_ZOMBISM_T1_RATIO, ModifierTarget_ZOMBISM_T2_RATIO, ModifierTarget_ZOMBISM_T3_RATIO,
        ModifierTarget_ZOMBISM_T4_RATIO,
    ];

    public static bool Count(Shr.ModifierTarget target) => s_targets.Contains(target);
}
