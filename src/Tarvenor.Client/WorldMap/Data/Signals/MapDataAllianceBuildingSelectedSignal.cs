namespace Tarvenor.WorldMap.Data;

/// An alliance building was selected by a click on the tile at x, y.
public sealed class MapDataAllianceBuildingSelectedSignal : Signal<int, int>;
