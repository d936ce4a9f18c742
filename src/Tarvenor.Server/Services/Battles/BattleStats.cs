using Tarvenor.Rules.Battles;
using Tarvenor.Server.Services.Events;
using Tarvenor.Server.Services.Stats;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Updates the battle statistics of both sides.</summary>
sealed class BattleStats(StatBook stats, DeedBook deeds)
{
    /// <summary>Kills are divided among the participants of a side.</summary>
    public void Count(IReadOnlyList<Force> attackers, IReadOnlyList<Force> defenders, BattleOutcome outcome)
    {
        foreach (var (index, force) in attackers.Index())
            Count(force.Owner, "ATTACKS", outcome.AttackerWon, Killed(outcome.Attacker.Of(index)), outcome.Defender, attackers.Count);
        foreach (var (index, force) in defenders.Index())
            Count(force.Owner, "DEFENSES", !outcome.AttackerWon, Killed(outcome.Defender.Of(attackers.Count + index)), outcome.Attacker, defenders.Count);
    }

    /// <summary>Reports what earns points in events: defeated enemies, divided among the participants of the side, and own troops that have risen as undead.
    /// Unlike the statistics, this includes dungeons.</summary>
    /// <param name="firstOwner">The index of the side's first force among all participants.</param>
    public void CountDeeds(IReadOnlyList<Force> side, int firstOwner, SideOutcome own, SideOutcome enemy)
    {
        foreach (var (index, force) in side.Index())
        {
            foreach (var fate in enemy.Troops) deeds.Kill(force.Owner, fate.Troop, (fate.Killed + fate.Raised) / side.Count);
            foreach (var fate in own.Of(firstOwner + index)) deeds.Raise(force.Owner, fate.Troop, fate.Raised);
        }
    }

    public void CountCity(IEnumerable<long> attackers, long defender)
    {
        foreach (long attacker in attackers) stats.Add(attacker, "CITIES_DEFEATED");
        stats.Add(defender, "OWN_CITY_DEFEATED");
    }

    void Count(long player, string deed, bool hasWon, int lost, SideOutcome enemy, int partners)
    {
        string end = hasWon ? "WON" : "LOST";
        stats.Add(player, $"{deed}_{end}");
        stats.Add(player, $"BATTLES_{end}");
        stats.Add(player, "TROOPS_LOST", lost);
        stats.Add(player, StatNames.TROOPS_KILLED, Killed(enemy.Troops) / partners);
        stats.Set(player, "battles_won_lost_ratio", Ratio(player, "BATTLES_WON", "BATTLES_LOST"));
        stats.Set(player, "troops_kill_death_ratio", Ratio(player, StatNames.TROOPS_KILLED, "TROOPS_LOST"));
    }

    double Ratio(long player, string good, string bad) => stats.Value(player, good) / Math.Max(1, stats.Value(player, bad));

    static int Killed(IEnumerable<TroopFate> troops) => troops.Sum(fate => fate.Killed + fate.Raised);
}
