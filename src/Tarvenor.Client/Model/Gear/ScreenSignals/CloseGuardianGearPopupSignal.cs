namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>Closes the inspector.</summary>
public sealed class CloseGuardianGearPopupSignal : Signal;
