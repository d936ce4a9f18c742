using Tarvenor.Rules.Battles;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Computes a fight between two sides with one or more forces each. Updates guardians' experience, statistics and the power of bots, but the caller
/// has to apply the losses.</summary>
sealed class Battlefield(
    World world, BattleBonuses bonuses, GuardianBook guardians, GuardianMessages people, SideReports sides, BattleStats stats, MapBook map,
    BotPopulation bots, BotProgress botProgress, StaticDataBook definitions)
{
    /// <summary>A guardian gains one point of experience for each enemy who has fallen, and only this part of it after a defeat.</summary>
    const double LEARNED_FROM_DEFEAT = 0.5;

    /// <summary>The first force of each side is its leader. The outcome numbers the owners in the order of the forces, attackers first.</summary>
    public Fight Fight(IReadOnlyList<Force> attackers, IReadOnlyList<Force> defenders, Tile place, PushQueue push)
    {
        var outcome = Battle.Resolve([.. attackers.Select(Army)], [.. defenders.Select(Army)], world.Dice().Next());
        foreach (var (index, force) in attackers.Concat(defenders).Index())
            if (bots.Find(force.Owner) is { } bot) botProgress.Lose(bot, outcome.Attacker.Of(index).Concat(outcome.Defender.Of(index)).Sum(sides.LostPower));
        var fight = new Fight(outcome, Side(attackers, outcome.Defender, outcome.AttackerWon, firstOwner: 0, place, push),
            Side(defenders, outcome.Attacker, !outcome.AttackerWon, attackers.Count, place, push), place.ToMessage());
        stats.Count(attackers, defenders, fight);
        return fight;
    }

    BattleArmy Army(Force force) => new()
    {
        Troops = [.. force.Troops.Select(troops => (definitions.Troop(troops.Id), troops.Amount))],
        Guardians = force.Guardian == null ? [] : [(guardians.KindOf(force.Guardian), force.Guardian.Level)],
        Modifiers = force.Guardian == null ? force.Modifiers : [.. force.Modifiers, .. bonuses.Of(force.Guardian)],
        FreeBeds = force.FreeBeds,
    };

    /// <param name="place">Where those live who have no city.</param>
    FightSide Side(IReadOnlyList<Force> forces, SideOutcome enemy, bool hasWon, int firstOwner, Tile place, PushQueue push)
    {
        long defeated = enemy.Troops.Sum(fate => (long)fate.Initial - fate.Surviving);
        int experience = (int)Math.Min(int.MaxValue, defeated * (hasWon ? 1 : LEARNED_FROM_DEFEAT));
        var leading = new List<Shr.GuardianValues>();
        foreach (var (index, force) in forces.Index())
        {
            if (force.Guardian is not { } guardian) continue;
            leading.Add(sides.Guardian(guardian, experience, firstOwner + index));      // before it learns from the fight
            if (guardians.Get(force.Owner, guardian.Key) == guardian)
            {
                guardians.AddExperience(guardian, experience);
                people.Push(guardian, push);
            }
        }
        return new(
            [.. forces.Where(force => force.Owner != 0).Select(force => people.Info(force.Owner))], (map.CityOf(forces[0].Owner)?.Tile ?? place).ToMessage(),
            leading, forces[0].Modifiers);
    }
}
