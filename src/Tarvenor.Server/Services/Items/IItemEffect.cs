namespace Tarvenor.Server.Services.Items;

/// The effect of certain kinds of items. Implementations are registered automatically.
interface IItemEffect
{
    IReadOnlyList<Shr.EffectType> Types { get; }

    /// Refuses an invalid target, in which case the player keeps the item.
    void Apply(ItemUse use);
}
