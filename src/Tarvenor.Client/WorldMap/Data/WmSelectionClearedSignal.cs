namespace Tarvenor.WorldMap.Data;

/// Nothing is chosen on the map.
public sealed class WmSelectionClearedSignal : Signal;
