namespace Tarvenor.WorldMap.Data;

/// The throne-wars location on the tile at x, y was deselected.
public sealed class MapDataThroneWarsLocationUnselectedSignal : Signal<int, int>;
