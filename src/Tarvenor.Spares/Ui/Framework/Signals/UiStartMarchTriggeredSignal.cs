namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player has given the order to march.</summary>
public sealed class UiStartMarchTriggeredSignal : Signal;
