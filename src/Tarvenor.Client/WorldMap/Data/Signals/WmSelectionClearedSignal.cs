namespace Tarvenor.WorldMap.Data;

/// The map selection was cleared.
public sealed class WmSelectionClearedSignal : Signal;
