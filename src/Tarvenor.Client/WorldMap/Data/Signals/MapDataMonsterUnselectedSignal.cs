namespace Tarvenor.WorldMap.Data;

/// <summary>The monster on the tile at x, y was deselected.</summary>
public sealed class MapDataMonsterUnselectedSignal : Signal<int, int>;
