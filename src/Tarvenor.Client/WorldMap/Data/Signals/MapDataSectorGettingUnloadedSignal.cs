namespace Tarvenor.WorldMap.Data;

/// <summary>The sector with this index is about to be unloaded.</summary>
public sealed class MapDataSectorGettingUnloadedSignal : Signal<int>;
