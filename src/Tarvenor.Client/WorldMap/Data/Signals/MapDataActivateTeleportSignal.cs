namespace Tarvenor.WorldMap.Data;

/// <summary>Teleport mode starts.</summary>
public sealed class MapDataActivateTeleportSignal : Signal;
