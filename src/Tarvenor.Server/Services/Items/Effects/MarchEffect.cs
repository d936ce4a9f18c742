/*
 * Raises the MARCH_AMOUNT modifier by 1 under the item's id, with the value of the use as the time
 * given to Extend.
 */
using Tarvenor.Server.Services.Modifiers;

namespace Tarvenor.Server.Services.Items.Effects;

/// <summary>Allows one more march for a limited time.</summary>
sealed class MarchEffect(ModifierBook modifiers) : IItemEffect
{
    public IReadOnlyList<Shr.EffectType> Types => [Shr.EffectType.EffectType_ADD_EXTRA_MARCH];

    public void Apply(ItemUse use) =>
        modifiers.Extend(use.Player, use.Item.itemId, Shr.ModifierTarget.ModifierTarget_MARCH_AMOUNT, 1, (long)use.Value, use.Push);
}
