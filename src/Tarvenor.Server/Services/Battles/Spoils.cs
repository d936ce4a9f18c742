using Tarvenor.Rules;
using Tarvenor.Rules.Battles;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Divides loot and the credit for defeated enemies among several armies by their contribution to the battle.</summary>
sealed class Spoils(StaticDataBook definitions)
{
    /// <summary>Adds each share to the loot of its march.</summary>
    /// <param name="roundsUp">True if everybody gets at least one of each kind.</param>
    /// <returns>The shares in the order of the armies.</returns>
    public List<Resp.Reward>[] Divide(IReadOnlyList<Resp.Reward> loot, IReadOnlyList<MarchRow> party, BattleOutcome outcome, bool roundsUp)
    {
        return [.. party.Select((march, index) => Give(march, ShareOf(index, outcome.Attacker)))];

        List<Resp.Reward> Give(MarchRow march, double share)
        {
            var part = loot.Select(reward => new MarchLoot(reward.category, reward.type, Part((double)reward.amount * share))).Where(loot => loot.Amount > 0)
                .ToList();
            foreach (var each in part) march.Take(each.Category, each.Type, each.Amount);
            return [.. part.Select(each => each.ToReward())];
        }

        long Part(double amount) => roundsUp ? GameRound.Up(amount) : GameRound.Down(amount);
    }

    /// <summary>Returns the part of one owner, from 0 to 1. A guardian who defends a city without troops has done all.</summary>
    /// <param name="owner">The index among all participants.</param>
    public double ShareOf(int owner, SideOutcome side)
    {
        var (own, total) = Contribution.Of(owner, side.Troops.Select(fate => (fate.Owner, fate.Initial, definitions.Troop(fate.Troop).power)));
        return total == 0 ? 1 : Share.Of(own, total);
    }
}
