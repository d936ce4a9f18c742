namespace Tarvenor.Ui.Framework.Signals;

/// Leads the player home first, then does what <see cref="UiScrollToBuildingSlotSignal"/> does.
public sealed class UiSwitchToCityAndScrollToSlotSignal : Signal<int, float, bool, UiScrollToSlotAction>;
