namespace Tarvenor.WorldMap.Data;

/// <summary>The throne-wars location on the tile at x, y was deselected.</summary>
public sealed class MapDataThroneWarsLocationUnselectedSignal : Signal<int, int>;
