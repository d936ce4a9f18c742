namespace Tarvenor.WorldMap.Data;

/// <summary>A city was selected by a click on the tile at x, y.</summary>
public sealed class MapDataCitySelectedSignal : Signal<int, int>;
