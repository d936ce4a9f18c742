namespace Tarvenor.Ui.Framework.Signals;

/// The player wants to hunt a beast.
public sealed class UiSwitchToWorldmapAndInitiateHuntSignal : Signal;
