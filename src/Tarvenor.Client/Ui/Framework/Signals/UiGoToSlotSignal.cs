namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Leads the player to a building place and does something there.</summary>
public sealed class UiGoToSlotSignal : Signal<int, UiActionButtonType>;
