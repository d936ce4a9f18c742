namespace Tarvenor.Model.Gear;

/// One bonus of a piece of gear: relative, or absolute if its factor is 0.
public sealed class GuardianGearModifier(UiModifierTarget target, float factor, float summand)
{
    public UiModifierTarget Target { get; } = target;
    /// 0.05 for 5 % more.
    public float Factor { get; } = factor;
    public float Summand { get; } = summand;
    public bool IsAbsolute { get; } = Maths.Approximately(factor, 0);

    public bool HasSameTarget(GuardianGearModifier? other) => other?.Target == Target;

    /// Compares the summands if the other modifier is absolute, else the factors.
    public bool Equals(GuardianGearModifier? other) =>
        other != null && HasSameTarget(other) && (other.IsAbsolute ? Maths.Approximately(Summand, other.Summand) : Maths.Approximately(Factor, other.Factor));
}
