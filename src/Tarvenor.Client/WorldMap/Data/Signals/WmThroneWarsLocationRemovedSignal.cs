namespace Tarvenor.WorldMap.Data;

/// <summary>A throne-wars location is to be dropped by the observers in the `WmEntityObservers` mask.</summary>
public sealed class WmThroneWarsLocationRemovedSignal : Signal<MapDataThroneWarsLocation, int>;
