namespace Tarvenor.WorldMap.Data;

/// A march is to be dropped by the observers in the `WmEntityObservers` mask.
public sealed class WmMarchRemovedSignal : Signal<MapDataMarch, int>;
