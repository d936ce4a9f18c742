/*
 * Works out, once for the whole program, which modifier targets apply to each troop id and value,
 * and then serves them by lookup. It crosses two tables: `s_attributes` lists the targets that fit
 * a troop's attribute, and `s_values` lists those that affect a value. `Find` keeps what both
 * contain and puts the troop's own target first. Static fields are initialized in textual order,
 * so `s_targets` has to stay below the tables that `Find` reads.
 */
using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Proto.Shared.TroopAttribute;

namespace Tarvenor.Rules;

/// <summary>The modifier targets for each value of a troop. Client and server both use this table,
/// so that the displayed strength, capacity and speed equal the server's values.</summary>
public static class TroopModifiers
{
    /// <summary>
    /// General targets come first, here and in the arrays that extend this one, because `Find`
    /// reverses the order to put the specific ones in front.
    /// </summary>
    static readonly Shr.ModifierTarget[] s_allTroops =
    [
        ModifierTarget_ARMY_SPEED, ModifierTarget_TROOP_FIELD_DAMAGE, ModifierTarget_TROOP_SIEGE_DAMAGE, ModifierTarget_TROOP_DEFENSE,
        ModifierTarget_TROOP_ELEMENTAL_FORCE, ModifierTarget_LOOT_CAPACITY, ModifierTarget_UPKEEP_REDUCTION, ModifierTarget_TROOP_TRAIN_COSTS,
    ];
    static readonly Shr.ModifierTarget[] s_infantry = [.. s_allTroops, ModifierTarget_INFANTRY_DAMAGE, ModifierTarget_INFANTRY_DEFENSE];
    static readonly Shr.ModifierTarget[] s_cavalry = [.. s_allTroops, ModifierTarget_CAVALRY_DAMAGE, ModifierTarget_CAVALRY_DEFENSE];
    /// <summary>
    /// `Find` recognizes fortifications and traps by this very instance, so both attributes have to
    /// refer to it and not to an equal copy.
    /// </summary>
    static readonly Shr.ModifierTarget[] s_fortifications =
        [ModifierTarget_FORTIFICATION_DAMAGE, ModifierTarget_FORTIFICATION_DEFENSE, ModifierTarget_FORTIFICATION_COSTS];

    /// <summary>
    /// Needs an entry for each attribute that occurs in `TroopTable.All`, since `Find` throws for a
    /// missing key.
    /// </summary>
    static readonly Dictionary<Shr.TroopAttribute, Shr.ModifierTarget[]> s_attributes = new()
    {
        [TroopAttribute_INFANTRY] = s_infantry,
        [TroopAttribute_CAVALRY] = s_cavalry,
        [TroopAttribute_PLUNDERER] = s_cavalry,
        [TroopAttribute_SIEGE] = [.. s_allTroops, ModifierTarget_SIEGE_ATTACK, ModifierTarget_SIEGE_DEFENSE],
        [TroopAttribute_RANGED] = [.. s_allTroops, ModifierTarget_RANGED_DAMAGE, ModifierTarget_RANGED_DEFENSE],
        [TroopAttribute_UNDEAD] =
        [
            .. s_infantry, ModifierTarget_IMPROVE_UNDEAD, ModifierTarget_UNDEAD_DAMAGE, ModifierTarget_UNDEAD_DEFENSE,
            ModifierTarget_UNDEAD_LOOT_CAPACITY,
        ],
        [TroopAttribute_FORTIFICATION] = s_fortifications,
        [TroopAttribute_TRAP] = s_fortifications,
    };

    /// <summary>
    /// Indexed by tier - 1, so it needs an entry for each tier up to `TroopTable.TIERS`.
    /// </summary>
    static readonly Shr.ModifierTarget[] s_tierCosts =
        [ModifierTarget_TROOP_T1_TRAIN_COSTS, ModifierTarget_TROOP_T2_TRAIN_COSTS, ModifierTarget_TROOP_T3_TRAIN_COSTS, ModifierTarget_TROOP_T4_TRAIN_COSTS];

    /// <summary>In addition, each kind of troop has a target that improves all of its values.</summary>
    static readonly Dictionary<TroopValue, Shr.ModifierTarget[]> s_values = new()
    {
        [TroopValue.FieldDamage] =
        [
            ModifierTarget_TROOP_FIELD_DAMAGE, ModifierTarget_UNDEAD_DAMAGE, ModifierTarget_CAVALRY_DAMAGE,
            ModifierTarget_INFANTRY_DAMAGE, ModifierTarget_RANGED_DAMAGE,
        ],
        [TroopValue.SiegeDamage] = [ModifierTarget_TROOP_SIEGE_DAMAGE, ModifierTarget_SIEGE_ATTACK],
        [TroopValue.Defense] =
        [
            ModifierTarget_TROOP_DEFENSE, ModifierTarget_UNDEAD_DEFENSE, ModifierTarget_CAVALRY_DEFENSE,
            ModifierTarget_INFANTRY_DEFENSE, ModifierTarget_RANGED_DEFENSE, ModifierTarget_SIEGE_DEFENSE,
        ],
        [TroopValue.ElementalForce] = [ModifierTarget_TROOP_ELEMENTAL_FORCE],
        [TroopValue.Loot] = [ModifierTarget_LOOT_CAPACITY, ModifierTarget_UNDEAD_LOOT_CAPACITY],
        [TroopValue.Speed] = [ModifierTarget_ARMY_SPEED],
        [TroopValue.Upkeep] = [ModifierTarget_UPKEEP_REDUCTION],
        [TroopValue.Cost] = [ModifierTarget_TROOP_TRAIN_COSTS, ModifierTarget_FORTIFICATION_COSTS, .. s_tierCosts],
        [TroopValue.FortificationDamage] = [ModifierTarget_FORTIFICATION_DAMAGE],
        [TroopValue.FortificationDefense] = [ModifierTarget_FORTIFICATION_DEFENSE],
    };

    /// <summary>
    /// Ids have to be unique across kinds and tiers, because `ToDictionary` throws on a duplicate
    /// key. An exception here makes the whole class unusable, not just one troop.
    /// </summary>
    static readonly Dictionary<(Shr.TroopId, TroopValue), Shr.ModifierTarget[]> s_targets = (
        from kind in TroopTable.All
        from tier in Enumerable.Range(1, TroopTable.TIERS)
        from value in s_values
        select (Key: (kind.IdOf(tier), value.Key), Targets: Find(kind, tier, value.Value))).ToDictionary(each => each.Key, each => each.Targets);

    /// <summary>Sorted from the most specific to the most general target. Empty for an unknown troop.</summary>
    public static IReadOnlyList<Shr.ModifierTarget> Of(Shr.TroopId troop, TroopValue value) => s_targets.GetValueOrDefault((troop, value)) ?? [];

    /// <summary>
    /// For infantry of tier 2 and `Cost`, the result is the troop's own target, then
    /// TROOP_T2_TRAIN_COSTS, then TROOP_TRAIN_COSTS. For a fortification and `FieldDamage`, the
    /// tables share nothing, so only its own target remains.
    /// </summary>
    static Shr.ModifierTarget[] Find(TroopKind kind, int tier, Shr.ModifierTarget[] ofValue)
    {
        var ofTroop = s_attributes[kind.Attribute];
        // Appended last, the tier's cost target comes out ahead of the general one after the
        // reversal.
        if (ofTroop != s_fortifications) ofTroop = [.. ofTroop, s_tierCosts[tier - 1]];
        // `Intersect` keeps the order of its first sequence. IMPROVE_UNDEAD is offered for each
        // value, but remains only for undead troops, whose attribute alone lists it.
        return [Improvement(kind.IdOf(tier)), .. ofTroop.Reverse().Intersect([.. ofValue, ModifierTarget_IMPROVE_UNDEAD])];
    }

    /// <summary>Returns the target with the same name as the troop.</summary>
    static Shr.ModifierTarget Improvement(Shr.TroopId troop) => Enum.Parse<Shr.ModifierTarget>(troop.ToString().Replace("TroopId_", "ModifierTarget_"));
}
