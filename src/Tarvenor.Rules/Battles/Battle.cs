using static Tarvenor.Proto.Shared.BattlePhaseType;

namespace Tarvenor.Rules.Battles;

/// <summary>Computes fights between armies. The same armies and the same seed always lead to the same outcome.
/// There are two phases: the siege against the fortifications, and then the field battle against the troops.</summary>
public static class Battle
{
    /// <summary>The fraction of killed troops that rise as undead.</summary>
    public const float NECROMANCY = 0.1f;

    const double LUCK = 0.05;
    const double LOSER_SURVIVES = 0.4, WINNER_LOSES = 0.5, WINNER_LOSES_AT_LEAST = 0.01;

    /// <summary>Owners are numbered from 0, beginning with those of the attackers.</summary>
    public static BattleOutcome Resolve(IReadOnlyList<BattleArmy> attackers, IReadOnlyList<BattleArmy> defenders, int seed)
    {
        var dice = new Random(seed);
        var attacker = new BattleSide(attackers, firstOwner: 0, isAttacker: true);
        var defender = new BattleSide(defenders, firstOwner: attackers.Count, isAttacker: false);
        var phases = new List<Shr.BattlePhaseResult>();
        double dominance = 1;
        if (defender.HasFortifications) Fight(BattlePhaseType_SIEGE);
        if (phases is [] or [{ attackerWon: true }]) Fight(BattlePhaseType_MAIN);
        return new(phases[^1].attackerWon, dominance, phases, attacker.Finish(defender), defender.Finish(attacker));

        void Fight(Shr.BattlePhaseType phase)
        {
            double attack = attacker.Strength(phase, defender) * (1 - LUCK + 2 * LUCK * dice.NextDouble());
            double defence = defender.Strength(phase, attacker);
            bool attackerWon = attack >= defence;
            var (winner, loser) = attackerWon ? (attacker, defender) : (defender, attacker);
            dominance = Math.Max(attack, defence) / Math.Min(attack, defence);
            if (double.IsNaN(dominance)) dominance = double.PositiveInfinity;           // there are no troops on either side
            loser.Lose(phase, 1 - LOSER_SURVIVES / (dominance * dominance));
            if (double.IsFinite(dominance)) winner.Lose(phase, Math.Max(WINNER_LOSES_AT_LEAST, WINNER_LOSES / (dominance * dominance)));
            attacker.Share = Share.Of(attack, attack + defence) * 100;
            defender.Share = Share.Of(defence, attack + defence) * 100;
            phases.Add(new() { type = phase, attackerWon = attackerWon });
        }
    }
}
