namespace Tarvenor.WorldMap.Data;

/// <summary>The server located an entity: its id and the x and y of its tile.</summary>
public sealed class ResponseCoordinatesSignal : Signal<long, int, int>;
