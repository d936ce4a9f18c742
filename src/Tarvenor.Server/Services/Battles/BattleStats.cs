using Tarvenor.Rules.Battles;
using Tarvenor.Server.Services.Stats;

namespace Tarvenor.Server.Services.Battles;

/// Counts battles and losses for both sides.
sealed class BattleStats(StatBook stats)
{
    public void Count(long attacker, long defender, BattleOutcome outcome)
    {
        Count(attacker, "ATTACKS", outcome.AttackerWon, outcome.Attacker, outcome.Defender);
        Count(defender, "DEFENSES", !outcome.AttackerWon, outcome.Defender, outcome.Attacker);
    }

    public void CountCity(long attacker, long defender)
    {
        stats.Add(attacker, "CITIES_DEFEATED");
        stats.Add(defender, "OWN_CITY_DEFEATED");
    }

    void Count(long player, string deed, bool hasWon, SideOutcome own, SideOutcome enemy)
    {
        string end = hasWon ? "WON" : "LOST";
        stats.Add(player, $"{deed}_{end}");
        stats.Add(player, $"BATTLES_{end}");
        stats.Add(player, "TROOPS_LOST", Killed(own));
        stats.Add(player, "TROOPS_KILLED", Killed(enemy));
        stats.Set(player, "battles_won_lost_ratio", Ratio(player, "BATTLES_WON", "BATTLES_LOST"));
        stats.Set(player, "troops_kill_death_ratio", Ratio(player, "TROOPS_KILLED", "TROOPS_LOST"));
    }

    double Ratio(long player, string good, string bad) => stats.Value(player, good) / Math.Max(1, stats.Value(player, bad));

    static int Killed(SideOutcome side) => side.Troops.Sum(fate => fate.Killed + fate.Raised);
}
