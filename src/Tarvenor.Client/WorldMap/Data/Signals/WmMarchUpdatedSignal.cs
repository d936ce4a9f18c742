namespace Tarvenor.WorldMap.Data;

/// The arrival time of a march changed.
public sealed class WmMarchUpdatedSignal : Signal<MapDataMarch>;
