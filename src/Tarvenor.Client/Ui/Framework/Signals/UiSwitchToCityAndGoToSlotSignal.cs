namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Leads the player home first, then to a building place.</summary>
public sealed class UiSwitchToCityAndGoToSlotSignal : Signal<int, UiActionButtonType>;
