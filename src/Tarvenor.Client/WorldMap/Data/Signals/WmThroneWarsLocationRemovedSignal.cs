namespace Tarvenor.WorldMap.Data;

/// A throne-wars location is to be dropped by the observers in the `WmEntityObservers` mask.
public sealed class WmThroneWarsLocationRemovedSignal : Signal<MapDataThroneWarsLocation, int>;
