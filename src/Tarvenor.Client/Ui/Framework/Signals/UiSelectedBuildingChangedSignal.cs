namespace Tarvenor.Ui.Framework.Signals;

/// Something happened to the chosen building; its slot.
public sealed class UiSelectedBuildingChangedSignal : Signal<int>;
