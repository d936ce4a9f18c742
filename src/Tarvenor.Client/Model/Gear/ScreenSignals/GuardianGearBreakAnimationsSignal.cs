namespace Tarvenor.Model.Gear.ScreenSignals;

/// Ends the running animations of gear.
public sealed class GuardianGearBreakAnimationsSignal : Signal;
