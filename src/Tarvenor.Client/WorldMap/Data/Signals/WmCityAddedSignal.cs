namespace Tarvenor.WorldMap.Data;

/// A city was added to its model. The number is a `WmEntityObservers` mask.
public sealed class WmCityAddedSignal : Signal<MapDataCity, int>;
