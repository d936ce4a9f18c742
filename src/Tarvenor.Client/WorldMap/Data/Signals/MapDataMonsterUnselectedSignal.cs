namespace Tarvenor.WorldMap.Data;

/// The monster on the tile at x, y was deselected.
public sealed class MapDataMonsterUnselectedSignal : Signal<int, int>;
