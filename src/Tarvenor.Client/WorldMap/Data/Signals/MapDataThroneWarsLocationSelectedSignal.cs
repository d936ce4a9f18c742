namespace Tarvenor.WorldMap.Data;

/// A throne-wars location was selected by a click on the tile at x, y.
public sealed class MapDataThroneWarsLocationSelectedSignal : Signal<int, int>;
