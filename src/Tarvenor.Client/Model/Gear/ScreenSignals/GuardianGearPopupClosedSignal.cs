namespace Tarvenor.Model.Gear.ScreenSignals;

/// The inspector of the piece with this unique id has closed.
public sealed class GuardianGearPopupClosedSignal : Signal<long>;
