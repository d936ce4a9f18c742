namespace Tarvenor.Model.Gear.ScreenSignals;

/// Closes the inspector.
public sealed class CloseGuardianGearPopupSignal : Signal;
