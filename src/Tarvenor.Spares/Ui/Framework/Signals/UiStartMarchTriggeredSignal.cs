namespace Tarvenor.Ui.Framework.Signals;

/// The player has given the order to march.
public sealed class UiStartMarchTriggeredSignal : Signal;
