namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>The player wants to take a piece off.</summary>
public sealed class GuardianGearUnequipSignal : Signal<GuardianGear>;
