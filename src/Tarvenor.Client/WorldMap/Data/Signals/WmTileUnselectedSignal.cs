namespace Tarvenor.WorldMap.Data;

/// <summary>The bare tile at x, y was deselected.</summary>
public sealed class WmTileUnselectedSignal : Signal<int, int>;
