/*
 * Books the result of a fight for both sides. Battlefield calls the public Count when the fight is
 * complete; it walks through the forces, reports kills and risen troops as deeds, and hands the
 * totals to the private Count for the stored statistics. CityAttack calls CountCity separately
 * after a won attack.
 */
using Tarvenor.Rules;
using Tarvenor.Rules.Battles;
using Tarvenor.Server.Services.Events;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.Services.Stats;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Updates the battle statistics of both sides, and reports what earns points in events: defeated enemies, and own troops that have risen as undead.
/// As in reports, the wounded count like the fallen.</summary>
sealed class BattleStats(StatBook stats, DeedBook deeds, Spoils spoils)
{
    /// <summary>Fights against the inhabitants of a dungeon earn points, but do not count in the statistics.</summary>
    public void Count(IReadOnlyList<Force> attackers, IReadOnlyList<Force> defenders, Fight fight)
    {
        var outcome = fight.Outcome;
        // The inhabitants of a dungeon fight as a single force with owner 0, so looking at the
        // first defender is enough.
        bool isAgainstPeople = defenders[0].Owner != 0;
        foreach (var (index, force) in attackers.Concat(defenders).Index())
        {
            // The outcome numbers the owners in this same order: with two attackers, 0 and 1
            // attack, and 2 is the first defender.
            bool isAttacker = index < attackers.Count;
            var (own, enemy, side) = isAttacker ? (outcome.Attacker, outcome.Defender, fight.Attacker) : (outcome.Defender, outcome.Attacker, fight.Defender);
            double share = spoils.ShareOf(index, own, side);
            // Each force gets its share of the enemy's losses, rounded down per kind of troop: 7
            // lost at a share of 0.5 count as 3. The credits of a side can thus add up to less
            // than the enemy lost.
            var defeated = enemy.Troops.Select(fate => (fate.Troop, Amount: (int)GameRound.Down(Lost(fate) * share))).ToList();
            foreach (var (troop, amount) in defeated) deeds.Kill(force.Owner, troop, amount);
            foreach (var fate in own.Of(index)) deeds.Raise(force.Owner, fate.Troop, fate.Raised);
            if (!isAgainstPeople) continue;
            string deed = isAttacker ? "ATTACKS" : "DEFENSES";
            Count(force.Owner, deed, hasWon: outcome.AttackerWon == isAttacker, own.Of(index).Sum(Lost), defeated.Sum(each => each.Amount));
        }
    }

    public void CountCity(IEnumerable<long> attackers, long defender)
    {
        foreach (long attacker in attackers) stats.Add(attacker, "CITIES_DEFEATED");
        stats.Add(defender, "OWN_CITY_DEFEATED");
    }

    void Count(long player, string deed, bool hasWon, int lost, int defeated)
    {
        string end = hasWon ? "WON" : "LOST";
        stats.Add(player, $"{deed}_{end}");
        stats.Add(player, $"BATTLES_{end}");
        stats.Add(player, "TROOPS_LOST", lost);
        stats.Add(player, StatNames.TROOPS_KILLED, defeated);
        // The ratios are read from the stored totals, so they have to follow the additions above.
        stats.Set(player, "battles_won_lost_ratio", Ratio(player, "BATTLES_WON", "BATTLES_LOST"));
        stats.Set(player, "troops_kill_death_ratio", Ratio(player, StatNames.TROOPS_KILLED, "TROOPS_LOST"));
    }

    /// <summary>
    /// The divisor is at least 1, so 3 victories without a defeat give 3 instead of a division by
    /// zero.
    /// </summary>
    double Ratio(long player, string good, string bad) => stats.Value(player, good) / Math.Max(1, stats.Value(player, bad));
    static int Lost(TroopFate fate) => fate.Initial - fate.Surviving;
}
