using Tarvenor.Rules;
using Tarvenor.Rules.Battles;
using Tarvenor.Server.Services.Events;
using Tarvenor.Server.Services.Stats;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Updates the battle statistics of both sides, and reports what earns points in events. As in reports, the wounded count like the fallen.</summary>
sealed class BattleStats(StatBook stats, DeedBook deeds, StaticDataBook definitions)
{
    public void Count(IReadOnlyList<Force> attackers, IReadOnlyList<Force> defenders, BattleOutcome outcome)
    {
        foreach (var (index, force) in attackers.Index())
            Count(force.Owner, "ATTACKS", outcome.AttackerWon, outcome.Attacker.Of(index), Defeated(force, attackers, outcome.Defender));
        foreach (var (index, force) in defenders.Index())
            Count(force.Owner, "DEFENSES", !outcome.AttackerWon, outcome.Defender.Of(attackers.Count + index), Defeated(force, defenders, outcome.Attacker));
    }

    /// <summary>Reports defeated enemies, and own troops that have risen as undead. Unlike the statistics, this includes dungeons.</summary>
    /// <param name="firstOwner">The index of the side's first force among all participants.</param>
    public void CountDeeds(IReadOnlyList<Force> side, int firstOwner, SideOutcome own, SideOutcome enemy)
    {
        foreach (var (index, force) in side.Index())
        {
            foreach (var (troop, amount) in Defeated(force, side, enemy)) deeds.Kill(force.Owner, troop, amount);
            foreach (var fate in own.Of(firstOwner + index)) deeds.Raise(force.Owner, fate.Troop, fate.Raised);
        }
    }

    public void CountCity(IEnumerable<long> attackers, long defender)
    {
        foreach (long attacker in attackers) stats.Add(attacker, "CITIES_DEFEATED");
        stats.Add(defender, "OWN_CITY_DEFEATED");
    }

    void Count(long player, string deed, bool hasWon, IEnumerable<TroopFate> own, IEnumerable<(Shr.TroopId, int Amount)> defeated)
    {
        string end = hasWon ? "WON" : "LOST";
        stats.Add(player, $"{deed}_{end}");
        stats.Add(player, $"BATTLES_{end}");
        stats.Add(player, "TROOPS_LOST", own.Sum(Lost));
        stats.Add(player, StatNames.TROOPS_KILLED, defeated.Sum(troops => troops.Amount));
        stats.Set(player, "battles_won_lost_ratio", Ratio(player, "BATTLES_WON", "BATTLES_LOST"));
        stats.Set(player, "troops_kill_death_ratio", Ratio(player, StatNames.TROOPS_KILLED, "TROOPS_LOST"));
    }

    /// <summary>The enemies that one participant is credited with, by the power of his troops.</summary>
    IEnumerable<(Shr.TroopId Troop, int Amount)> Defeated(Force force, IReadOnlyList<Force> side, SideOutcome enemy)
    {
        double share = Share.Of(Power(force), side.Sum(Power));
        return enemy.Troops.Select(fate => (fate.Troop, (int)GameRound.Down(Lost(fate) * share)));
    }

    double Power(Force force) => force.Troops.Sum(troops => (double)troops.Amount * definitions.Troop(troops.Id).power);
    double Ratio(long player, string good, string bad) => stats.Value(player, good) / Math.Max(1, stats.Value(player, bad));
    static int Lost(TroopFate fate) => fate.Initial - fate.Surviving;
}
