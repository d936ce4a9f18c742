namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>Opens the inspector for the first piece, beside the worn piece that it would replace.</summary>
public sealed class GuardianGearCompareSignal : Signal<GuardianGear, GuardianGear>;
