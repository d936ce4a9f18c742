/*
 * Finds the kind of task by its target type and takes time off it through IHurriedWork. A free
 * speed-up is limited to constructions with a short enough rest and removes that whole rest, while
 * other items remove their value. The refusals here come before Hurry, so a refused use shortens
 * nothing.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.EffectType;

namespace Tarvenor.Server.Services.Items.Effects;

/// <summary>Shortens a task. The last minutes of a construction are free.</summary>
sealed class SpeedUpEffect(IReadOnlyList<IHurriedWork> works, ModifierBook modifiers, StaticDataBook definitions) : IItemEffect
{
    /// <summary>In seconds: the tolerance for a client's clock that is ahead.</summary>
    const int TOLERANCE = 2;

    public IReadOnlyList<Shr.EffectType> Types => [EffectType_SPEED_UP, EffectType_FREE_SPEED_UP];

    public void Apply(ItemUse use)
    {
        var work = works.FirstOrDefault(w => w.TargetType == use.TargetType) ?? throw Refusal.UnknownId();
        long rest = work.Rest(use.Player, use.Target);
        bool isFree = use.Item.effectMetadata!.effectType == EffectType_FREE_SPEED_UP;
        if (isFree && use.TargetType != Req.ItemTargetType.ItemTargetType_BUILDING_LEVEL_CHANGE) throw Refusal.NotAllowed();
        // With 300 free seconds, a rest of 302 is still accepted and 303 is not.
        if (isFree && rest > FreeSeconds(use.Player) + TOLERANCE) throw Refusal.TooEarly();
        work.Hurry(use.Player, use.Target, isFree ? rest : (long)use.Value, use.Push);
    }

    long FreeSeconds(long player) => modifiers.Sum(player, Shr.ModifierTarget.ModifierTarget_FREE_SPEED_UP_TIME).OfWhole(definitions.Data.freeSpeedUp);
}
