/*
 * Holds the armies of one side as units and turns them into strengths, losses and a final report.
 * In each phase, `Battle` asks both sides for `Strength` before either suffers `Lose`, because the
 * counter bonus depends on the enemy's standing troops. `Strength` also adds to the damage and
 * protection tallies, partly to those of the enemy, so it must run just once per side and phase.
 * `Finish` comes last, when the losses and the tallies are complete.
 */
using static Tarvenor.Proto.Shared.DamageType;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Rules.Battles;

/// <summary>The state of one side during a battle. In the siege only the fortifications defend, without troops and guardians.</summary>
sealed class BattleSide
{
    /// <summary>
    /// `INJURED` is the wounded fraction of the fallen before modifiers. `MOST_WEAKENED` caps the
    /// reductions by the enemy: 0.6 and 0.5 add up to 1.1 but count as 0.9, so a tenth of the value
    /// remains.
    /// </summary>
    const double INJURED = 0.7, MOST_WEAKENED = 0.9;

    readonly bool _isAttacker;
    readonly (BattleArmy Army, int Owner)[] _armies;
    readonly List<Unit> _units = [];
    readonly Dictionary<Shr.DamageType, double> _damage = [], _protection = [];

    public BattleSide(IReadOnlyList<BattleArmy> armies, int firstOwner, bool isAttacker)
    {
        _isAttacker = isAttacker;
        // A side needs at least one army, even one without troops, because `Max` over no armies
        // throws. After two attacking armies, the defenders' owners begin at 2.
        _armies = [.. armies.Select((army, index) => (army, firstOwner + index))];
        foreach (var (army, owner) in _armies)
            _units.AddRange(army.Troops.Where(troops => troops.Amount > 0).Select(troops => new Unit(army, owner, troops.Kind, troops.Amount)));
    }

    /// <summary>The percentage of the total strength in the last phase.</summary>
    public double Share { get; set; }
    public bool HasFortifications => _units.Any(unit => unit.IsFortification);

    /// <summary>Combines attack and defence.</summary>
    public double Strength(Shr.BattlePhaseType phase, BattleSide enemy)
    {
        bool isSiege = phase == Shr.BattlePhaseType.BattlePhaseType_SIEGE;
        double damage = 0, protection = 0;
        foreach (var unit in Fighting(phase))
        {
            damage += unit.Standing * unit.Damage(isSiege) * (isSiege ? 1 : Counters.Factor(unit.Kind.attribute, unit.Army, enemy.ShareOf));
            protection += unit.Standing * unit.Protection;
        }
        // Guardians add flat values that do not depend on the number of troops. Those of the
        // defenders stay out of the siege.
        if (!isSiege || _isAttacker)
            foreach (var guardian in _armies.SelectMany(each => each.Army.Guardians))
            {
                var stats = GuardianRules.Stats(guardian.Kind, guardian.Level);
                damage += isSiege ? stats.siegeBattleDamage : stats.fieldBattleDamage;
                protection += stats.protection;
            }
        damage *= enemy.WhatRemainsOf(!isSiege ? ModifierTarget_DECREASE_TROOP_FIELD_DAMAGE
            : _isAttacker ? ModifierTarget_DECREASE_TROOP_SIEGE_DAMAGE : ModifierTarget_DECREASE_FORTIFICATION_DAMAGE);
        // Fortifications keep their full protection, since these reductions are applied only to
        // troops and guardians.
        if (!isSiege || _isAttacker) protection *= enemy.WhatRemainsOf(ModifierTarget_DECREASE_TROOP_DEFENSE, ModifierTarget_ENEMY_DEFENSE_REDUCTION);

        var type = isSiege ? DamageType_SIEGE : DamageType_FIELD;
        Note(_damage, type, damage);
        Note(_protection, type, protection);
        // The geometric mean makes both factors matter: damage 400 and protection 100 give 200,
        // and a side lacking either has strength 0. Elemental damage is added after the weakening
        // and so is not reduced by it.
        return Math.Sqrt((damage + (isSiege ? 0 : ElementalDamage(enemy))) * protection);
    }

    /// <summary>Removes a fraction of this phase's troops. For small numbers, the result is rounded.</summary>
    public void Lose(Shr.BattlePhaseType phase, double share)
    {
        // Of 3 troops, a share of 0.5 takes 2, as 1.5 is rounded up.
        foreach (var unit in Fighting(phase)) unit.Standing -= (int)Math.Round(unit.Standing * share, MidpointRounding.AwayFromZero);
    }

    /// <summary>Divides the losses into wounded, killed and undead troops.</summary>
    public SideOutcome Finish(BattleSide enemy)
    {
        var fates = new List<TroopFate>();
        int soldiers = 0, remaining = 0;
        foreach (var (army, owner) in _armies)
        {
            // The beds are shared by all troops of one owner, so kinds listed earlier are treated
            // first. A negative number counts as none.
            long beds = Math.Max(0, army.FreeBeds);
            double share = Math.Clamp(army.Sum(ModifierTarget_HOSPITALIZATION_RATIO).Of(INJURED), 0, 1)
                * enemy.WhatRemainsOf(ModifierTarget_DECREASE_HOSPITALIZATION_RATIO);
            foreach (var unit in _units.Where(unit => unit.Owner == owner))
            {
                var fate = unit.Fate(share, beds);
                beds -= fate.Injured;
                fates.Add(fate);
                if (unit.IsFortification) continue;
                soldiers += fate.Initial;
                remaining += fate.Surviving + fate.Injured + fate.Raised;
            }
        }
        return new(fates, Share, IsWipedOut: soldiers > 0 && remaining == 0, List(_damage), List(_protection));
    }

    /// <summary>In the siege, all troops of the attackers fight against the fortifications.</summary>
    IEnumerable<Unit> Fighting(Shr.BattlePhaseType phase) =>
        _units.Where(unit => unit.IsFortification == (!_isAttacker && phase == Shr.BattlePhaseType.BattlePhaseType_SIEGE));

    /// <summary>
    /// `Rules.Share` is qualified because the property `Share` hides the class here.
    /// </summary>
    double ShareOf(Shr.TroopAttribute[] attributes) =>
        Rules.Share.Of(_units.Where(unit => attributes.Contains(unit.Kind.attribute)).Sum(unit => (double)unit.Standing),
            _units.Where(unit => !unit.IsFortification).Sum(unit => (double)unit.Standing));

    /// <summary>Guardians with an element deal elemental damage, which the enemy's protection reduces.</summary>
    double ElementalDamage(BattleSide enemy)
    {
        double all = 0;
        foreach (var (army, _) in _armies)
            foreach (var (kind, level) in army.Guardians)
            {
                if (Elements.Of(kind) is not { } element) continue;
                double force = army.Sum(ModifierTarget_TROOP_ELEMENTAL_FORCE, element.Damage).Of(GuardianRules.Stats(kind, level).strength);
                // The best protected enemy army shields its whole side.
                double protection = enemy._armies.Max(each => each.Army.Sum(element.Protection, ModifierTarget_ALL_ELEMENTAL_PROTECTION).Of(1));
                // The floor of 1 keeps a low protection from raising the damage. A force of 300
                // against a protection of 1.5 deals 200, and the other 100 are credited to the
                // enemy as resisted.
                double dealt = force / Math.Max(1, protection);
                Note(_damage, element.Type, dealt);
                Note(enemy._protection, element.Type, force - dealt);
                all += dealt;
            }
        return all;
    }

    /// <summary>Returns the factor by which this side's modifiers reduce a value of its enemies. For several armies, the strongest reduction applies.</summary>
    double WhatRemainsOf(params Shr.ModifierTarget[] targets) =>
        1 - Math.Clamp(_armies.Max(each => targets.Sum(each.Army.Weakening)), 0, MOST_WEAKENED);

    static void Note(Dictionary<Shr.DamageType, double> values, Shr.DamageType type, double value) => values[type] = values.GetValueOrDefault(type) + value;

    static List<Shr.BattleDamage> List(Dictionary<Shr.DamageType, double> values) =>
        [.. values.Select(each => new Shr.BattleDamage { type = each.Key, value = GameRound.Down(each.Value) })];
}
