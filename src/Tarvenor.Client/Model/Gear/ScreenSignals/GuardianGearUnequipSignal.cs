namespace Tarvenor.Model.Gear.ScreenSignals;

/// The player wants to take a piece off.
public sealed class GuardianGearUnequipSignal : Signal<GuardianGear>;
