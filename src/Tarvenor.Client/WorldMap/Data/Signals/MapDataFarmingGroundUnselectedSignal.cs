namespace Tarvenor.WorldMap.Data;

/// <summary>The farming ground on the tile at x, y was deselected.</summary>
public sealed class MapDataFarmingGroundUnselectedSignal : Signal<int, int>;
