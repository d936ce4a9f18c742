namespace Tarvenor.WorldMap.Data;

/// <summary>The sector with this index was unloaded.</summary>
public sealed class MapDataSectorUnloadedSignal : Signal<int>;
