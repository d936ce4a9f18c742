namespace Tarvenor.Ui.Framework.Signals;

/// The player wants to see a divine power: its id.
public sealed class UiGoToDivinePowerSignal : Signal<string>;
