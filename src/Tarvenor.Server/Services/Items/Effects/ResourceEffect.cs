/*
 * Adds the value of the use to the resource that its Parameter names; the name must match a
 * ResourceName exactly, including case.
 */
using Tarvenor.Server.Services.Resources;

namespace Tarvenor.Server.Services.Items.Effects;

/// <summary>Adds resources.</summary>
sealed class ResourceEffect(ResourceBook resources) : IItemEffect
{
    public IReadOnlyList<Shr.EffectType> Types => [Shr.EffectType.EffectType_ADD_RESOURCE];

    public void Apply(ItemUse use) => resources.Add(use.Player, Enum.Parse<Shr.ResourceName>(use.Parameter), use.Value);
}
