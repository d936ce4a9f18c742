namespace Tarvenor.Ui.Framework.Signals;

/// The player wants to type the coordinates of a tile.
public sealed class UiShowGoToLocationSignal : Signal;
