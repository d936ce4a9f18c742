namespace Tarvenor.WorldMap.Data;

/// A farming ground was selected by a click on the tile at x, y.
public sealed class MapDataFarmingGroundSelectedSignal : Signal<int, int>;
