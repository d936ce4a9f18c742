namespace Tarvenor.WorldMap.Data;

/// <summary>The server answered a request for the strips that a moving viewport uncovered.</summary>
public sealed class ResponsePartialViewportSignal : Signal<Resp.PartialViewport>;
