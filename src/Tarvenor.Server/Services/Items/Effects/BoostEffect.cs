using Tarvenor.Server.Services.Modifiers;

namespace Tarvenor.Server.Services.Items.Effects;

/// Makes something better for some hours.
sealed class BoostEffect(ModifierBook modifiers) : IItemEffect
{
    public IReadOnlyList<Shr.EffectType> Types => [Shr.EffectType.EffectType_BOOST];

    public void Apply(ItemUse use) => modifiers.StartBoost(use.Player, use.Item.itemId, use.Item.modifierMetadata!, use.Amount, use.Push);
}
