namespace Tarvenor.WorldMap.Data;

/// <summary>A city changed: the `WmEntityObservers` mask, and whether its figure must be rebuilt.</summary>
public sealed class WmCityUpdatedSignal : Signal<MapDataCity, int, bool>;
