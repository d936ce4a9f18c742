namespace Tarvenor.WorldMap.Data;

/// The sector with this index has loaded and is drawn.
public sealed class MapDataSectorInitializedSignal : Signal<int>;
