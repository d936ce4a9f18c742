namespace Tarvenor.WorldMap.Data;

/// The sector with this index was unloaded.
public sealed class MapDataSectorUnloadedSignal : Signal<int>;
