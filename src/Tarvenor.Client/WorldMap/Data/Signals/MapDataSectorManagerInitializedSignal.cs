namespace Tarvenor.WorldMap.Data;

/// <summary>The sector manager was initialized with a sector mapping.</summary>
public sealed class MapDataSectorManagerInitializedSignal : Signal;
