namespace Tarvenor.WorldMap.Data;

/// A monster was selected by a click on the tile at x, y.
public sealed class MapDataMonsterSelectedSignal : Signal<int, int>;
