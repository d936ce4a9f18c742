using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Items;

/// <summary>Finds and applies the effects of items.</summary>
sealed class ItemEffects(IReadOnlyList<IItemEffect> all, ChestOpener chests)
{
    readonly Dictionary<Shr.EffectType, IItemEffect> _byType = all.SelectMany(e => e.Types.Select(t => (t, e))).ToDictionary(p => p.t, p => p.e);

    /// <summary>Returns the contents if the item is a chest.</summary>
    public Resp.ChestRewards? Apply(long player, Resp.ItemData item, int amount, Req.ItemTarget? target, PushQueue push)
    {
        if (item.rewards.Count > 0) return chests.Open(player, item, amount, push);
        // The crafting plan item is refused intentionally, because only the forge's level unlocks plans.
        if (!_byType.TryGetValue(item.effectMetadata!.effectType, out var effect)) throw Refusal.UnknownId();
        effect.Apply(new(player, item, amount, target?.id ?? "", target?.targetType ?? 0, push) { Coordinates = target?.coordinates });
        return null;
    }
}
