namespace Tarvenor.WorldMap.Data;

/// Asks to clear the map selection.
public sealed class MapDataClearSelectionSignal : Signal;
