using Tarvenor.Rules.Battles;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Battles;

/// Lets two forces fight. Guardians learn from it and statistics count it, but the losses are for the caller to take.
sealed class Battlefield(
    World world, BattleBonuses bonuses, GuardianBook guardians, GuardianMessages people, SideReports sides, BattleStats stats, MapBook map,
    StaticDataBook definitions)
{
    /// For this much power that the enemy has lost, a guardian gains one point of experience.
    const int POWER_PER_EXPERIENCE = 2;

    /// <param name="defender">0 for the inhabitants of a dungeon.</param>
    public Fight Fight(long attacker, Force attackers, long defender, Force defenders, Tile place, PushQueue push)
    {
        var outcome = Battle.Resolve([Army(attackers)], [Army(defenders)], world.Dice().Next());
        if (defender != 0) stats.Count(attacker, defender, outcome);
        return new(outcome, Side(attacker, attackers, outcome.Defender, index: 0, push), Side(defender, defenders, outcome.Attacker, index: 1, push),
            place.ToMessage());
    }

    BattleArmy Army(Force force) => new()
    {
        Troops = [.. force.Troops.Select(troops => (definitions.Troop(troops.Id), troops.Amount))],
        Guardians = force.Guardian == null ? [] : [(guardians.KindOf(force.Guardian), force.Guardian.Level)],
        Modifiers = force.Guardian == null ? force.Modifiers : [.. force.Modifiers, .. bonuses.Of(force.Guardian)],
        FreeBeds = force.FreeBeds,
    };

    FightSide Side(long owner, Force force, SideOutcome enemy, int index, PushQueue push)
    {
        int experience = (int)Math.Min(int.MaxValue, enemy.Troops.Sum(sides.LostPower) / POWER_PER_EXPERIENCE);
        if (force.Guardian is { } guardian && guardians.Get(owner, guardian.Key) == guardian)
        {
            guardians.AddExperience(guardian, experience);
            people.Push(guardian, push);
        }
        return new(
            owner == 0 ? null : people.Info(owner), map.CityOf(owner)?.Tile.ToMessage() ?? new(),
            force.Guardian == null ? [] : [sides.Guardian(force.Guardian, experience, index)], force.Modifiers);
    }
}
