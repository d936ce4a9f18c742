namespace Tarvenor.WorldMap.Data;

/// A dungeon was selected by a click on the tile at x, y.
public sealed class MapDataDungeonSelectedSignal : Signal<int, int>;
