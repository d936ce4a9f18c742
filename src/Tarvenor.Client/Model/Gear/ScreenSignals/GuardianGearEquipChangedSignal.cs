namespace Tarvenor.Model.Gear.ScreenSignals;

/// A slot holds another piece now, or none.
public sealed class GuardianGearEquipChangedSignal : Signal<UiGuardianGearChangeInfo>;
