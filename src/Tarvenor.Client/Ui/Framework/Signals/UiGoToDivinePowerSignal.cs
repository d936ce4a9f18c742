namespace Tarvenor.Ui.Framework.Signals;

/// Leads the player to a divine power in its temple, by its id.
public sealed class UiGoToDivinePowerSignal : Signal<string>;
