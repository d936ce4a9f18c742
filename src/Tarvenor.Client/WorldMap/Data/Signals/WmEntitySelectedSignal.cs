namespace Tarvenor.WorldMap.Data;

/// Asks to select whatever stands on the tile at x, y.
public sealed class WmEntitySelectedSignal : Signal<int, int>;
