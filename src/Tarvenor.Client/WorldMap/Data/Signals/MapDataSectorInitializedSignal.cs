namespace Tarvenor.WorldMap.Data;

/// <summary>The sector with this index has loaded and is drawn.</summary>
public sealed class MapDataSectorInitializedSignal : Signal<int>;
