using Tarvenor.Server.Services.Queues;

namespace Tarvenor.Server.Services.Items.Effects;

/// <summary>Adds a second builder, or extends his time.</summary>
sealed class BuilderEffect(QueueBook queues) : IItemEffect
{
    public IReadOnlyList<Shr.EffectType> Types => [Shr.EffectType.EffectType_ADD_BUILDING_QUEUE];

    public void Apply(ItemUse use) => queues.Extend(use.Player, (long)use.Value, use.Push);
}
