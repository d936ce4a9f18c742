namespace Tarvenor.WorldMap.Data;

/// <summary>A throne-wars location changed: the `WmEntityObservers` mask, and whether its figure must be rebuilt.</summary>
public sealed class WmThroneWarsLocationUpdatedSignal : Signal<MapDataThroneWarsLocation, int, bool>;
