namespace Tarvenor.WorldMap.Data;

/// <summary>The arrival time of a march changed.</summary>
public sealed class WmMarchUpdatedSignal : Signal<MapDataMarch>;
