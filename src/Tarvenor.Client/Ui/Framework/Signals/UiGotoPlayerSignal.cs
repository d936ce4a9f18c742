namespace Tarvenor.Ui.Framework.Signals;

/// Leads the player to the city of the player with this id.
public sealed class UiGotoPlayerSignal : Signal<int>;
