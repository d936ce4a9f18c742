namespace Tarvenor.Model.Gear;

/// <summary>One bonus of a piece of gear: relative, or absolute if its factor is 0.</summary>
public sealed class GuardianGearModifier(UiModifierTarget target, float factor, float summand)
{
    public UiModifierTarget Target { get; } = target;
    /// <summary>0.05 for 5 % more.</summary>
    public float Factor { get; } = factor;
    public float Summand { get; } = summand;
    public bool IsAbsolute { get; } = Maths.Approximately(factor, 0);

    public bool HasSameTarget(GuardianGearModifier? other) => other?.Target == Target;

    /// <summary>Compares the summands if the other modifier is absolute, else the factors.</summary>
    public bool Equals(GuardianGearModifier? other) =>
        other != null && HasSameTarget(other) && (other.IsAbsolute ? Maths.Approximately(Summand, other.Summand) : Maths.Approximately(Factor, other.Factor));
}
