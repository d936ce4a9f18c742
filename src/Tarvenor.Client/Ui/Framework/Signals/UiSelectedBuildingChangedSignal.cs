namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Something happened to the chosen building; its slot.</summary>
public sealed class UiSelectedBuildingChangedSignal : Signal<int>;
