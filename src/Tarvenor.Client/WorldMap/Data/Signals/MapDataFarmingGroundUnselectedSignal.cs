namespace Tarvenor.WorldMap.Data;

/// The farming ground on the tile at x, y was deselected.
public sealed class MapDataFarmingGroundUnselectedSignal : Signal<int, int>;
