namespace Tarvenor.WorldMap.Data;

/// Teleport mode starts.
public sealed class MapDataActivateTeleportSignal : Signal;
