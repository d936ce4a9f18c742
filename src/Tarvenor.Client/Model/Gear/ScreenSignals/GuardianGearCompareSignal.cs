namespace Tarvenor.Model.Gear.ScreenSignals;

/// Opens the inspector for the first piece, beside the worn piece that it would replace.
public sealed class GuardianGearCompareSignal : Signal<GuardianGear, GuardianGear>;
