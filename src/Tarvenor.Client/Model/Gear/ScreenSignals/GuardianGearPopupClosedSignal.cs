namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>The inspector of the piece with this unique id has closed.</summary>
public sealed class GuardianGearPopupClosedSignal : Signal<long>;
