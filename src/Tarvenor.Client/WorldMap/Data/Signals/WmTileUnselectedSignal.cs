namespace Tarvenor.WorldMap.Data;

/// The bare tile at x, y was deselected.
public sealed class WmTileUnselectedSignal : Signal<int, int>;
