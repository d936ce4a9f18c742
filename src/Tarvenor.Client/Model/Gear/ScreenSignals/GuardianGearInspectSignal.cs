namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>Opens the inspector for a piece.</summary>
public sealed class GuardianGearInspectSignal : Signal<GuardianGear>;
