namespace Tarvenor.WorldMap.Data;

/// What the map shows is out of date: the server has reported a change, or the player has other allies now.
public sealed class MapInvalidationSignal : Signal;
