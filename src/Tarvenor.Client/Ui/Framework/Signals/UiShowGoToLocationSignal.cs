namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player wants to type the coordinates of a tile.</summary>
public sealed class UiShowGoToLocationSignal : Signal;
