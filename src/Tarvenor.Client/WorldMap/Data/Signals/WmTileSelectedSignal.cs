namespace Tarvenor.WorldMap.Data;

/// <summary>The bare tile at x, y was selected.</summary>
public sealed class WmTileSelectedSignal : Signal<int, int>;
