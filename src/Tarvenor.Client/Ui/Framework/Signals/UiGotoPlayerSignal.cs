namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Leads the player to the city of the player with this id.</summary>
public sealed class UiGotoPlayerSignal : Signal<int>;
