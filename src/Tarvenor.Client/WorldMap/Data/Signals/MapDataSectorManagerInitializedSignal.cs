namespace Tarvenor.WorldMap.Data;

/// The sector manager was initialized with a sector mapping.
public sealed class MapDataSectorManagerInitializedSignal : Signal;
