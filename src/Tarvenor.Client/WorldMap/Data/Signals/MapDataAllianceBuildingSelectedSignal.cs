namespace Tarvenor.WorldMap.Data;

/// <summary>An alliance building was selected by a click on the tile at x, y.</summary>
public sealed class MapDataAllianceBuildingSelectedSignal : Signal<int, int>;
