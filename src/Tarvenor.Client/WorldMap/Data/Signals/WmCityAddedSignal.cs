namespace Tarvenor.WorldMap.Data;

/// <summary>A city was added to its model. The number is a `WmEntityObservers` mask.</summary>
public sealed class WmCityAddedSignal : Signal<MapDataCity, int>;
