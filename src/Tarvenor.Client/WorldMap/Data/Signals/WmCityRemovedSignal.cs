namespace Tarvenor.WorldMap.Data;

/// <summary>A city is to be dropped by the observers in the `WmEntityObservers` mask.</summary>
public sealed class WmCityRemovedSignal : Signal<MapDataCity, int>;
