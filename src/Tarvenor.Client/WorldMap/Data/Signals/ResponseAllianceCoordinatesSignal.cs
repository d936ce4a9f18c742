namespace Tarvenor.WorldMap.Data;

/// The server located the player's alliance: x, y and whether the tile is its citadel's.
public sealed class ResponseAllianceCoordinatesSignal : Signal<int, int, bool>;
