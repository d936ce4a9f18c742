namespace Tarvenor.WorldMap.Data;

/// <summary>A monster was selected by a click on the tile at x, y.</summary>
public sealed class MapDataMonsterSelectedSignal : Signal<int, int>;
