namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player wants to use the obelisk on the chosen city.</summary>
public sealed class UiUseObeliskSignal : Signal;
