namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The last dialog has closed.</summary>
public sealed class UiAllDialogsClosedSignal : Signal;
