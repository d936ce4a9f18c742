namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Leads the player home first, then does what <see cref="UiScrollToBuildingSlotSignal"/> does.</summary>
public sealed class UiSwitchToCityAndScrollToSlotSignal : Signal<int, float, bool, UiScrollToSlotAction>;
