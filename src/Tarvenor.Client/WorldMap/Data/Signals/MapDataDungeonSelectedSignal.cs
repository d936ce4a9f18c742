namespace Tarvenor.WorldMap.Data;

/// <summary>A dungeon was selected by a click on the tile at x, y.</summary>
public sealed class MapDataDungeonSelectedSignal : Signal<int, int>;
