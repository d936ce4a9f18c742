namespace Tarvenor.WorldMap.Data;

/// <summary>A march is to be dropped by the observers in the `WmEntityObservers` mask.</summary>
public sealed class WmMarchRemovedSignal : Signal<MapDataMarch, int>;
