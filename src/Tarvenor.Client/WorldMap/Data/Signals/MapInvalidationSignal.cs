namespace Tarvenor.WorldMap.Data;

/// <summary>What the map shows is out of date: the server has reported a change, or the player has other allies now.</summary>
public sealed class MapInvalidationSignal : Signal;
