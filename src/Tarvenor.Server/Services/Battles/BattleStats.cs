using Tarvenor.Rules;
using Tarvenor.Rules.Battles;
using Tarvenor.Server.Services.Events;
using Tarvenor.Server.Services.Stats;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Updates the battle statistics of both sides, and reports what earns points in events. As in reports, the wounded count like the fallen.</summary>
sealed class BattleStats(StatBook stats, DeedBook deeds, Spoils spoils)
{
    public void Count(IReadOnlyList<Force> attackers, IReadOnlyList<Force> defenders, BattleOutcome outcome)
    {
        foreach (var (index, force) in attackers.Index()) Count(force.Owner, index, "ATTACKS", outcome.AttackerWon, outcome.Attacker, outcome.Defender);
        foreach (var (index, force) in defenders.Index())
            Count(force.Owner, attackers.Count + index, "DEFENSES", !outcome.AttackerWon, outcome.Defender, outcome.Attacker);
    }

    /// <summary>Reports defeated enemies, and own troops that have risen as undead. Unlike the statistics, this includes dungeons.</summary>
    /// <param name="firstOwner">The index of the side's first force among all participants.</param>
    public void CountDeeds(IReadOnlyList<Force> side, int firstOwner, SideOutcome own, SideOutcome enemy)
    {
        foreach (var (index, force) in side.Index())
        {
            foreach (var (troop, amount) in Defeated(firstOwner + index, own, enemy)) deeds.Kill(force.Owner, troop, amount);
            foreach (var fate in own.Of(firstOwner + index)) deeds.Raise(force.Owner, fate.Troop, fate.Raised);
        }
    }

    public void CountCity(IEnumerable<long> attackers, long defender)
    {
        foreach (long attacker in attackers) stats.Add(attacker, "CITIES_DEFEATED");
        stats.Add(defender, "OWN_CITY_DEFEATED");
    }

    /// <param name="owner">The player's index among all participants.</param>
    void Count(long player, int owner, string deed, bool hasWon, SideOutcome own, SideOutcome enemy)
    {
        string end = hasWon ? "WON" : "LOST";
        stats.Add(player, $"{deed}_{end}");
        stats.Add(player, $"BATTLES_{end}");
        stats.Add(player, "TROOPS_LOST", own.Of(owner).Sum(Lost));
        stats.Add(player, StatNames.TROOPS_KILLED, Defeated(owner, own, enemy).Sum(troops => troops.Amount));
        stats.Set(player, "battles_won_lost_ratio", Ratio(player, "BATTLES_WON", "BATTLES_LOST"));
        stats.Set(player, "troops_kill_death_ratio", Ratio(player, StatNames.TROOPS_KILLED, "TROOPS_LOST"));
    }

    /// <summary>The enemies that one participant is credited with.</summary>
    IEnumerable<(Shr.TroopId Troop, int Amount)> Defeated(int owner, SideOutcome own, SideOutcome enemy)
    {
        double share = spoils.ShareOf(owner, own);
        return enemy.Troops.Select(fate => (fate.Troop, (int)GameRound.Down(Lost(fate) * share)));
    }

    double Ratio(long player, string good, string bad) => stats.Value(player, good) / Math.Max(1, stats.Value(player, bad));
    static int Lost(TroopFate fate) => fate.Initial - fate.Surviving;
}
