/*
 * Lets the item's effect type decide whether the value of the use is a time for Activate or a
 * number of points for AddPoints.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Vip;
using static Tarvenor.Proto.Shared.EffectType;

namespace Tarvenor.Server.Services.Items.Effects;

/// <summary>Adds VIP points, or activates the VIP bonuses for a time.</summary>
sealed class VipEffect(VipBook vip) : IItemEffect
{
    public IReadOnlyList<Shr.EffectType> Types => [EffectType_ADD_VIP_POINTS, EffectType_ACTIVATE_VIP_MODE];

    public void Apply(ItemUse use)
    {
        // The highest level refuses points only; the bonuses can still be activated there.
        if (use.Item.effectMetadata!.effectType == EffectType_ACTIVATE_VIP_MODE) vip.Activate(use.Player, (long)use.Value, use.Push);
        else if (vip.IsAtHighestLevel(use.Player)) throw Refusal.LimitReached();
        else vip.AddPoints(use.Player, (int)use.Value, use.Push);
    }
}
