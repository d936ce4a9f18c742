namespace Tarvenor.WorldMap.Data;

/// <summary>The server refused to move the city.</summary>
public sealed class MapDataTeleportFailedSignal : Signal;
