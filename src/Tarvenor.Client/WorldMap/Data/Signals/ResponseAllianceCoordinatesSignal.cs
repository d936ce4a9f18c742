namespace Tarvenor.WorldMap.Data;

/// <summary>The server located the player's alliance: x, y and whether the tile is its citadel's.</summary>
public sealed class ResponseAllianceCoordinatesSignal : Signal<int, int, bool>;
