namespace Tarvenor.WorldMap.Data;

/// The sector with this index is about to be unloaded.
public sealed class MapDataSectorGettingUnloadedSignal : Signal<int>;
