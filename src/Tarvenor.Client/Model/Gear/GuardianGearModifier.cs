using Tarvenor.Core;

namespace Tarvenor.Model.Gear;

/// What a piece of gear makes better: by a share, or by an amount when the share is 0.
public sealed class GuardianGearModifier(UiModifierTarget target, float factor, float summand)
{
    public UiModifierTarget Target { get; } = target;
    /// 0.05 for 5 % more.
    public float Factor { get; } = factor;
    public float Summand { get; } = summand;
    public bool IsAbsolute { get; } = Maths.Approximately(factor, 0);

    public bool HasSameTarget(GuardianGearModifier? other) => other?.Target == Target;
}
