namespace Tarvenor.WorldMap.Data;

/// <summary>The alliance building on the tile at x, y was deselected.</summary>
public sealed class MapDataAllianceBuildingUnselectedSignal : Signal<int, int>;
