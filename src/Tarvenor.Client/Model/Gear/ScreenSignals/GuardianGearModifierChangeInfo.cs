namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>One bonus before and after a change of gear. At least one of the two must be given.</summary>
public sealed class GuardianGearModifierChangeInfo(GuardianGearModifier? old, GuardianGearModifier? next)
{
    public UiModifierTarget Target { get; } = (old ?? next)!.Target;
    public bool IsAbsolute { get; } = (old ?? next)!.IsAbsolute;
    public float OldFactor { get; } = old?.Factor ?? 0;
    public float OldSummand { get; } = old?.Summand ?? 0;
    public float NewFactor { get; } = next?.Factor ?? 0;
    public float NewSummand { get; } = next?.Summand ?? 0;

    public bool IsPositive => IsAbsolute ? OldSummand < NewSummand : OldFactor < NewFactor;
}
