namespace Tarvenor.Frame.WorldSelection;

/// Raised when a list of worlds has been updated.
public sealed class WorldSelectionModelChangedSignal : Signal;
