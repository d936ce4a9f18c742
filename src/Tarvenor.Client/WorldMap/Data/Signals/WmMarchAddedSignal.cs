namespace Tarvenor.WorldMap.Data;

/// A march was added to its model. The number is a `WmEntityObservers` mask.
public sealed class WmMarchAddedSignal : Signal<MapDataMarch, int>;
