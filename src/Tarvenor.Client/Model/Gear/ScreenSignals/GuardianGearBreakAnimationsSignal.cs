namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>Ends the running animations of gear.</summary>
public sealed class GuardianGearBreakAnimationsSignal : Signal;
