/*
 * Takes the keys, draws the contents of each chest, gives the merged rewards and counts the opened
 * chests; the chest itself is not taken here.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Rewards;
using Tarvenor.Server.Services.Stats;

namespace Tarvenor.Server.Services.Items;

/// <summary>Opens chests. Some require a key, and some contain only a random part of their possible rewards.</summary>
sealed class ChestOpener(World world, ItemBook items, RewardBook rewards, StatBook stats)
{
    static readonly Dictionary<string, int> s_picks = ChestTable.All.ToDictionary(c => c.Id, c => c.Picks);

    public Resp.ChestRewards Open(long player, Resp.ItemData chest, int amount, PushQueue push)
    {
        foreach (var key in chest.itemConsumptionDependencies) items.Take(player, key.itemId, key.amount * amount, push);
        // Contents is drawn anew for each chest, then equal rewards are added up: three chests
        // with 2 picks give up to 6 draws, in at most 6 entries. The sums go into new objects, so
        // that the definitions keep their amounts.
        var found = Enumerable.Range(0, amount).SelectMany(_ => Contents(chest))
            .GroupBy(r => (r.category, r.type))
            .Select(g => new Resp.Reward { category = g.Key.category, type = g.Key.type, amount = g.Sum(r => r.amount) }).ToList();
        rewards.Give(player, found, push);
        stats.Add(player, StatNames.CHEST_OPENED, amount);
        return new() { openedChests = amount, chestType = chest.itemId, reward = found };
    }

    public IEnumerable<Resp.Reward> Contents(Resp.ItemData chest)
    {
        // A chest that is missing from ChestTable has 0 picks and gives everything.
        int picks = s_picks.GetValueOrDefault(chest.itemId);
        if (picks == 0) return chest.rewards;
        var all = chest.rewards.ToArray();
        world.Dice().Shuffle(all);
        return all.Take(picks);
    }
}
