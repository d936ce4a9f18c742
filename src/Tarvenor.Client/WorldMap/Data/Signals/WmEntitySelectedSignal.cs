namespace Tarvenor.WorldMap.Data;

/// <summary>Asks to select whatever stands on the tile at x, y.</summary>
public sealed class WmEntitySelectedSignal : Signal<int, int>;
