namespace Tarvenor.WorldMap.Data;

/// What was chosen on the map is chosen no longer.
public sealed class WmUnselectEntitySignal : Signal;
