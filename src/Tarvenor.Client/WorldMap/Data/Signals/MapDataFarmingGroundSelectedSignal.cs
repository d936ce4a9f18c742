namespace Tarvenor.WorldMap.Data;

/// <summary>A farming ground was selected by a click on the tile at x, y.</summary>
public sealed class MapDataFarmingGroundSelectedSignal : Signal<int, int>;
