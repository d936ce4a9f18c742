namespace Tarvenor.WorldMap.Data;

/// <summary>The city on the tile at x, y was deselected.</summary>
public sealed class MapDataCityUnselectedSignal : Signal<int, int>;
