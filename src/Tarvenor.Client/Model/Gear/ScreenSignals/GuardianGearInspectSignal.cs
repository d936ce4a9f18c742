namespace Tarvenor.Model.Gear.ScreenSignals;

/// Opens the inspector for a piece.
public sealed class GuardianGearInspectSignal : Signal<GuardianGear>;
