using System.Globalization;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Items;

namespace Tarvenor.Server.Services.Marches;

/// <summary>Reduces the remaining travel time of a march by a fraction. Several items are applied one after the other.</summary>
sealed class MarchSpeedEffect(MarchBook marches, MarchCourse course) : IItemEffect
{
    public IReadOnlyList<Shr.EffectType> Types => [Shr.EffectType.EffectType_RELATIVE_SPEED_UP];

    public void Apply(ItemUse use)
    {
        if (use.TargetType != Req.ItemTargetType.ItemTargetType_MARCH_SPEED) throw Refusal.UnknownId();
        var march = marches.Of(use.Player).FirstOrDefault(march => march.Id.ToString(CultureInfo.InvariantCulture) == use.Target) ?? throw Refusal.UnknownId();
        course.Hurry(march, 1 - Math.Pow(1 - use.Item.effectMetadata!.parameterValue, use.Amount), use.Push);
    }
}
