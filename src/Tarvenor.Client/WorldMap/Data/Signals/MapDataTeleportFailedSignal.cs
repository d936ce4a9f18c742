namespace Tarvenor.WorldMap.Data;

/// The server refused to move the city.
public sealed class MapDataTeleportFailedSignal : Signal;
