namespace Tarvenor.WorldMap.Data;

/// The city could not be moved.
public sealed class MapDataTeleportFailedSignal : Signal;
