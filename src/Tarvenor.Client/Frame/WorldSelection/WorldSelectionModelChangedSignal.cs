namespace Tarvenor.Frame.WorldSelection;

/// A list of worlds arrived.
public sealed class WorldSelectionModelChangedSignal : Signal;
