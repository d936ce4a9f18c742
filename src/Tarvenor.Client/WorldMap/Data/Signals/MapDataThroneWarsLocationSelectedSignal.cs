namespace Tarvenor.WorldMap.Data;

/// <summary>A throne-wars location was selected by a click on the tile at x, y.</summary>
public sealed class MapDataThroneWarsLocationSelectedSignal : Signal<int, int>;
