namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player wants to hunt a beast.</summary>
public sealed class UiSwitchToWorldmapAndInitiateHuntSignal : Signal;
