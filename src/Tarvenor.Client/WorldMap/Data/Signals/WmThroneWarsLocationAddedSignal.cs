namespace Tarvenor.WorldMap.Data;

/// <summary>A throne-wars location was added to its model. The number is a `WmEntityObservers` mask.</summary>
public sealed class WmThroneWarsLocationAddedSignal : Signal<MapDataThroneWarsLocation, int>;
