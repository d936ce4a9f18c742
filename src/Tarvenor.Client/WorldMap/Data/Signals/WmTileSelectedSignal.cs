namespace Tarvenor.WorldMap.Data;

/// The bare tile at x, y was selected.
public sealed class WmTileSelectedSignal : Signal<int, int>;
