/*
 * Walks a loot table from its last entry to its first and keeps one winner per key in three
 * ordered dictionaries, then joins them as resources, effects and packs. Offer does the replacing,
 * while the comparison handed to it decides when the kept reward stays. MonsterDataProvider calls
 * Of, then sorts the result and stores it.
 */
using Tarvenor.Ui.Data.Items;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Reduces a loot table to the best reward of each kind: per resource, per item effect, and per resource that an item adds.</summary>
static class BestLoot
{
    const double SAME_EFFECT = 0.001;

    readonly record struct RewardParameters(double EffectValue, Resp.Reward Reward)
    {
        public double Total => EffectValue * Reward.amount;
    }

    public static List<Resp.Reward> Of(List<Resp.Reward> loot, IItemsDataProvider items)
    {
        OrderedDictionary<UiResourceType, RewardParameters> resources = [];
        OrderedDictionary<UiItemEffectType, RewardParameters> effects = [];
        OrderedDictionary<string, RewardParameters> packs = [];
        for (int i = loot.Count - 1; i >= 0; i--)
        {
            var reward = loot[i];
            if (!UiEnumHelper.IsItemReward(reward))
            {
                Offer(resources, UiEnumHelper.GetResourceTypeFromItem(reward.type), new(1, reward), (kept, next) => kept.Total >= next.Total);
                continue;
            }
            var item = new RewardParameters(items.GetEffectValue(reward.type), reward);
            var effect = items.GetItemEffectType(reward.type);
            // The strict comparison gives a tie to the entry nearer the start of the table: 500 ×
            // 4 and 1000 × 2 both total 2000. Plain resources above keep the one nearer the end.
            if (effect == UiItemEffectType.AddResource) Offer(packs, items.GetEffectParameterType(reward.type), item, (kept, next) => kept.Total > next.Total);
            else Offer(effects, effect, item, IsStronger);
        }
        return [.. resources.Values.Concat(effects.Values).Concat(packs.Values).Select(best => best.Reward)];
    }

    /// <summary>
    /// Strength decides first, the amount only within SAME_EFFECT: a kept 0.5 with amount 3 stays
    /// against 0.5004 with amount 2, but yields to 0.502 with any amount.
    /// </summary>
    static bool IsStronger(RewardParameters kept, RewardParameters next) =>
        kept.EffectValue > next.EffectValue || (next.EffectValue - kept.EffectValue < SAME_EFFECT && kept.Reward.amount >= next.Reward.amount);

    static void Offer<TKind>(
        OrderedDictionary<TKind, RewardParameters> best, TKind kind, RewardParameters next, Func<RewardParameters, RewardParameters, bool> stays)
        where TKind : notnull
    {
        if (!best.TryGetValue(kind, out var kept) || !stays(kept, next)) best[kind] = next;
    }
}
