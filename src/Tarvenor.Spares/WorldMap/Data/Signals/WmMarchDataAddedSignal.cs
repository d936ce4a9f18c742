namespace Tarvenor.WorldMap.Data;

/// <summary>Data of a new march arrived.</summary>
public sealed class WmMarchDataAddedSignal : Signal<MapDataMarch>;
