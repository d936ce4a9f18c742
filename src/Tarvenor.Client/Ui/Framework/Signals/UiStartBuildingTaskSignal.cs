namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player wants work done on a building: what, which type, in which slot, and the level it leads to.
/// For tearing down, the level that stands there.</summary>
public sealed class UiStartBuildingTaskSignal : Signal<UiActionButtonType, UiBuildingType, long, int>;
