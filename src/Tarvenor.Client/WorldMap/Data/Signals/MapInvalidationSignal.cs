namespace Tarvenor.WorldMap.Data;

/// The server reported that something in the player's viewport changed.
public sealed class MapInvalidationSignal : Signal;
