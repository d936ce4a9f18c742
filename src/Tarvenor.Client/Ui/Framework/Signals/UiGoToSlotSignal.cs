namespace Tarvenor.Ui.Framework.Signals;

/// Leads the player to a building place and does something there.
public sealed class UiGoToSlotSignal : Signal<int, UiActionButtonType>;
