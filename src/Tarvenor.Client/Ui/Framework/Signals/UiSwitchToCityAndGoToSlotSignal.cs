namespace Tarvenor.Ui.Framework.Signals;

/// Leads the player home first, then to a building place.
public sealed class UiSwitchToCityAndGoToSlotSignal : Signal<int, UiActionButtonType>;
