namespace Tarvenor.WorldMap.Data;

/// The alliance building on the tile at x, y was deselected.
public sealed class MapDataAllianceBuildingUnselectedSignal : Signal<int, int>;
