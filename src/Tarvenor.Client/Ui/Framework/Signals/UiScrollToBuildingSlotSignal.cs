namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Turns the camera to a building place without choosing it.
/// The slot, how far beside it the camera looks, whether an arrow points at it, and what else follows.</summary>
public sealed class UiScrollToBuildingSlotSignal : Signal<int, float, bool, UiScrollToSlotAction>;
