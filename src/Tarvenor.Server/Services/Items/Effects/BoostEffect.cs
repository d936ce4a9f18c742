/*
 * Passes the item's modifierMetadata to ModifierBook, which starts the boost for the whole used
 * amount in one call, and adds the same amount to the BOOST_USED statistic.
 */
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Stats;

namespace Tarvenor.Server.Services.Items.Effects;

/// <summary>Starts a boost for some hours.</summary>
sealed class BoostEffect(ModifierBook modifiers, StatBook stats) : IItemEffect
{
    public IReadOnlyList<Shr.EffectType> Types => [Shr.EffectType.EffectType_BOOST];

    public void Apply(ItemUse use)
    {
        modifiers.StartBoost(use.Player, use.Item.itemId, use.Item.modifierMetadata!, use.Amount, use.Push);
        stats.Add(use.Player, StatNames.BOOST_USED, use.Amount);
    }
}
