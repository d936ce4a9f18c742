namespace Tarvenor.WorldMap.Data;

/// A city is to be dropped by the observers in the `WmEntityObservers` mask.
public sealed class WmCityRemovedSignal : Signal<MapDataCity, int>;
