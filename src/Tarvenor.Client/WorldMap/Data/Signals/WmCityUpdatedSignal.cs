namespace Tarvenor.WorldMap.Data;

/// A city changed: the `WmEntityObservers` mask, and whether its figure must be rebuilt.
public sealed class WmCityUpdatedSignal : Signal<MapDataCity, int, bool>;
