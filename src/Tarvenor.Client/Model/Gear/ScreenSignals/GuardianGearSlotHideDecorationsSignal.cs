namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>Hides the marks of all slots.</summary>
public sealed class GuardianGearSlotHideDecorationsSignal : Signal;
