namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>A slot holds another piece now, or none.</summary>
public sealed class GuardianGearEquipChangedSignal : Signal<UiGuardianGearChangeInfo>;
