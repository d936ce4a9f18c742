namespace Tarvenor.Ui.Framework.Signals;

/// The last dialog has closed.
public sealed class UiAllDialogsClosedSignal : Signal;
