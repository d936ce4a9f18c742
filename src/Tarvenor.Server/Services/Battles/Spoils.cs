using Tarvenor.Rules;
using Tarvenor.Rules.Battles;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Divides loot among several armies by their contribution to the battle.</summary>
sealed class Spoils(StaticDataBook definitions)
{
    /// <summary>Adds each share to the loot of its march.</summary>
    /// <param name="roundsUp">True if everybody gets at least one of each kind.</param>
    /// <returns>The shares in the order of the armies.</returns>
    public List<Resp.Reward>[] Divide(IReadOnlyList<Resp.Reward> loot, IReadOnlyList<MarchRow> party, BattleOutcome outcome, bool roundsUp)
    {
        var sent = outcome.Attacker.Troops.Select(fate => (fate.Owner, fate.Initial, definitions.Troop(fate.Troop).power)).ToList();
        return [.. party.Select((march, index) => Give(march, Contribution.Of(index, sent)))];

        List<Resp.Reward> Give(MarchRow march, (long Own, long Total) power)
        {
            double share = Share.Of(power.Own, power.Total);
            var part = loot.Select(reward => new MarchLoot(reward.category, reward.type, Part((double)reward.amount * share))).Where(loot => loot.Amount > 0)
                .ToList();
            foreach (var each in part) march.Take(each.Category, each.Type, each.Amount);
            return [.. part.Select(each => each.ToReward())];
        }

        long Part(double amount) => roundsUp ? GameRound.Up(amount) : GameRound.Down(amount);
    }
}
