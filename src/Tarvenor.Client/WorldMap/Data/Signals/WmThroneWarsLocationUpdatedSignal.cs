namespace Tarvenor.WorldMap.Data;

/// A throne-wars location changed: the `WmEntityObservers` mask, and whether its figure must be rebuilt.
public sealed class WmThroneWarsLocationUpdatedSignal : Signal<MapDataThroneWarsLocation, int, bool>;
