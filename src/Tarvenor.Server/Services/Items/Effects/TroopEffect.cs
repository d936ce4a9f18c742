/*
 * Adds troops and fortifications through the same call: the Parameter of the use is a TroopId name
 * without its prefix, and the value is the number.
 */
using Tarvenor.Server.Services.Troops;
using static Tarvenor.Proto.Shared.EffectType;

namespace Tarvenor.Server.Services.Items.Effects;

/// <summary>Adds troops without training.</summary>
sealed class TroopEffect(TroopBook troops) : IItemEffect
{
    public IReadOnlyList<Shr.EffectType> Types => [EffectType_ADD_TROOPS, EffectType_ADD_FORTIFICATIONS];

    public void Apply(ItemUse use) => troops.Add(use.Player, Enum.Parse<Shr.TroopId>($"TroopId_{use.Parameter}"), (long)use.Value, use.Push);
}
