namespace Tarvenor.WorldMap.Data;

/// The server located an entity: its id and the x and y of its tile.
public sealed class ResponseCoordinatesSignal : Signal<long, int, int>;
