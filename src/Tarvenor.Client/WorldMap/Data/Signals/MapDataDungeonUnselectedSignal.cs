namespace Tarvenor.WorldMap.Data;

/// <summary>The dungeon on the tile at x, y was deselected.</summary>
public sealed class MapDataDungeonUnselectedSignal : Signal<int, int>;
