namespace Tarvenor.WorldMap.Data;

/// A throne-wars location was added to its model. The number is a `WmEntityObservers` mask.
public sealed class WmThroneWarsLocationAddedSignal : Signal<MapDataThroneWarsLocation, int>;
