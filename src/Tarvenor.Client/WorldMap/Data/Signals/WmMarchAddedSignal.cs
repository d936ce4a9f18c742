namespace Tarvenor.WorldMap.Data;

/// <summary>A march was added to its model. The number is a `WmEntityObservers` mask.</summary>
public sealed class WmMarchAddedSignal : Signal<MapDataMarch, int>;
