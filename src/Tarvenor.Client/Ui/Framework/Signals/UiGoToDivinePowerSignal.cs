namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player wants to see a divine power: its id.</summary>
public sealed class UiGoToDivinePowerSignal : Signal<string>;
