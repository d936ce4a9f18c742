namespace Tarvenor.WorldMap.Data;

/// A city was selected by a click on the tile at x, y.
public sealed class MapDataCitySelectedSignal : Signal<int, int>;
