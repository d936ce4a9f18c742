namespace Tarvenor.WorldMap.Data;

/// The map was reset to this width and height in tiles.
public sealed class MapResetSignal : Signal<int, int>;
