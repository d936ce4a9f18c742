namespace Tarvenor.Server.Services.Items;

/// <summary>The effect of certain kinds of items. Implementations are registered automatically.</summary>
interface IItemEffect
{
    IReadOnlyList<Shr.EffectType> Types { get; }

    /// <summary>Refuses an invalid target, in which case the player keeps the item.</summary>
    void Apply(ItemUse use);
}
