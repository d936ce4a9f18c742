namespace Tarvenor.WorldMap.Data;

/// The city on the tile at x, y was deselected.
public sealed class MapDataCityUnselectedSignal : Signal<int, int>;
