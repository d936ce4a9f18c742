namespace Tarvenor.WorldMap.Data;

/// The dungeon on the tile at x, y was deselected.
public sealed class MapDataDungeonUnselectedSignal : Signal<int, int>;
