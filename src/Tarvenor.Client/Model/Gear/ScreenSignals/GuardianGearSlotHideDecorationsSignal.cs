namespace Tarvenor.Model.Gear.ScreenSignals;

/// Hides the marks of all slots.
public sealed class GuardianGearSlotHideDecorationsSignal : Signal;
