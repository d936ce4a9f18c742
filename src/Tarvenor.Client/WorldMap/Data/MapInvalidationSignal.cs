namespace Tarvenor.WorldMap.Data;

/// What the map shows is out of date.
public sealed class MapInvalidationSignal : Signal;
