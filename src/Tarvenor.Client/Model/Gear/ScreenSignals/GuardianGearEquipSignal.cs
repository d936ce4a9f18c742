namespace Tarvenor.Model.Gear.ScreenSignals;

/// The player wants to put a piece on the guardian with this unique id.
public sealed class GuardianGearEquipSignal : Signal<GuardianGear, long>;
