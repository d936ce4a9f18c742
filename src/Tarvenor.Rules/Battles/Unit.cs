/*
 * Tracks one stack of troops through a battle. `BattleSide` multiplies the damage and protection
 * of a single soldier by `Standing`, lowers that number after a phase, and finally has `Fate`
 * split the difference from `Initial`. The army's modifiers are already included in both values.
 */
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Rules.Battles;

/// <summary>The troops of one kind and one owner during a battle.</summary>
sealed class Unit(BattleArmy army, int owner, Resp.TroopData kind, int amount)
{
    /// <summary>
    /// Indexed by tier minus 1, so mortal troops must have a tier from 1 to 4.
    /// </summary>
    static readonly Shr.ModifierTarget[] s_undeadByTier =
        [ModifierTarget_ZOMBISM_T1_RATIO, ModifierTarget_ZOMBISM_T2_RATIO, ModifierTarget_ZOMBISM_T3_RATIO, ModifierTarget_ZOMBISM_T4_RATIO];

    public BattleArmy Army => army;
    public int Owner => owner;
    public Resp.TroopData Kind => kind;
    public bool IsFortification { get; } = TroopWork.IsFortification(kind);
    public int Initial { get; } = amount;
    /// <summary>The number of troops that have not fallen yet.</summary>
    public int Standing { get; set; } = amount;

    /// <summary>
    /// Computed once, as it does not depend on the phase, unlike the damage.
    /// </summary>
    public double Protection { get; } = TroopWork.IsFortification(kind)
        ? Modified(army, kind, TroopValue.FortificationDefense, kind.fortificationDefense)
        : Modified(army, kind, TroopValue.Defense, kind.protection);

    public double Damage(bool isSiege) =>
        IsFortification ? Modified(army, kind, TroopValue.FortificationDamage, kind.fortificationDamage)
        : isSiege ? Modified(army, kind, TroopValue.SiegeDamage, kind.siegeBattleDamage)
        : Modified(army, kind, TroopValue.FieldDamage, kind.fieldBattleDamage);

    /// <summary>Only mortal troops rise as undead. Fortifications cannot be healed.</summary>
    public TroopFate Fate(double injuredShare, long beds)
    {
        int fallen = Initial - Standing;
        // The beds limit the wounded: of 100 fallen with a share of 0.7 and 50 beds, 50 are
        // wounded and 50 killed.
        int injured = IsFortification ? 0 : (int)Math.Min(beds, GameRound.Down(fallen * injuredShare));
        int killed = fallen - injured;
        double risingShare = kind.troopType == Shr.TroopType.TroopType_MORTAL
            ? army.Sum(ModifierTarget_ZOMBISM_RATIO, s_undeadByTier[kind.tier - 1]).Of(Battle.NECROMANCY) : 0;
        // Only those who are not wounded can rise. Of 50 killed, a share of 0.1 raises 5, and 45
        // are reported as killed.
        int raised = (int)GameRound.Down(killed * Math.Clamp(risingShare, 0, 1));
        return new(kind.id, Initial, injured, killed - raised, raised, owner);
    }

    static double Modified(BattleArmy army, Resp.TroopData kind, TroopValue value, double plain) => army.Sum(TroopModifiers.Of(kind.id, value)).Of(plain);
}
