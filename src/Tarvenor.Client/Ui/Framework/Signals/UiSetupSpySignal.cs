namespace Tarvenor.Ui.Framework.Signals;

/// The player wants to spy on what is chosen on the map.
public sealed class UiSetupSpySignal : Signal;
