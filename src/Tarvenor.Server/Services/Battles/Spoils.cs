using Tarvenor.Rules;
using Tarvenor.Rules.Battles;
using Tarvenor.Server.Services.Gear;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Divides loot and the credit for defeated enemies among the participants of a side, by the power that each one has brought.
/// Reports show the same shares.</summary>
sealed class Spoils(GuardianBook guardians, GearBook gear, StaticDataBook definitions)
{
    /// <summary>Adds each share of the fight's loot to its march.</summary>
    /// <param name="party">The attackers.</param>
    /// <param name="roundsUp">True if everybody gets at least one of each kind.</param>
    /// <returns>The shares in the order of the armies.</returns>
    public List<Resp.Reward>[] Divide(Fight fight, IReadOnlyList<MarchRow> party, bool roundsUp)
    {
        return [.. party.Select((march, index) => Give(march, ShareOf(index, fight.Outcome.Attacker, fight.Attacker)))];

        List<Resp.Reward> Give(MarchRow march, double share)
        {
            var part = fight.Loot.Select(reward => new MarchLoot(reward.category, reward.type, Part((double)reward.amount * share)))
                .Where(loot => loot.Amount > 0).ToList();
            foreach (var each in part) march.Take(each.Category, each.Type, each.Amount);
            return [.. part.Select(each => each.ToReward())];
        }

        long Part(double amount) => roundsUp ? GameRound.Up(amount) : GameRound.Down(amount);
    }

    /// <summary>Returns the part of one owner, from 0 to 1.</summary>
    /// <param name="owner">The index among all participants.</param>
    public double ShareOf(int owner, SideOutcome troops, FightSide side)
    {
        (int Owner, long Power)[] brought =
        [
            .. troops.Troops.Select(fate => (fate.Owner, (long)fate.Initial * definitions.Troop(fate.Troop).power)),
            .. side.Guardians.Select(leader => (leader.ownerIndex, PowerOf(leader.guardian!, leader.equippedGear))),
        ];
        return Share.Of(brought.Where(each => each.Owner == owner).Sum(each => each.Power), brought.Sum(each => each.Power));
    }

    long PowerOf(Resp.Guardian guardian, List<Resp.GuardianGear> worn) =>
        gear.PowerOf(guardians.Kind(guardian.guardianId)!, guardian.level, guardian.evolutionLevel, worn.Select(piece => piece.gearId));
}
