namespace Tarvenor.WorldMap.Data;

/// <summary>Asks to clear the map selection.</summary>
public sealed class MapDataClearSelectionSignal : Signal;
