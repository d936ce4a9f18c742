namespace Tarvenor.Ui.Framework.Signals;

/// The player wants to use the obelisk on the chosen city.
public sealed class UiUseObeliskSignal : Signal;
