namespace Tarvenor.WorldMap.Data;

/// <summary>The map was reset to this width and height in tiles.</summary>
public sealed class MapResetSignal : Signal<int, int>;
