namespace Tarvenor.WorldMap.Data;

/// Data of a new march arrived.
public sealed class WmMarchDataAddedSignal : Signal<MapDataMarch>;
