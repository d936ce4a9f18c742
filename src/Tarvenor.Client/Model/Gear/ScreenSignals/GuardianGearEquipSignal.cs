namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>The player wants to put a piece on the guardian with this unique id.</summary>
public sealed class GuardianGearEquipSignal : Signal<GuardianGear, long>;
