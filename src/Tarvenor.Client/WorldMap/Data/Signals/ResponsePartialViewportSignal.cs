namespace Tarvenor.WorldMap.Data;

/// The server answered a request for the strips that a moving viewport uncovered.
public sealed class ResponsePartialViewportSignal : Signal<Resp.PartialViewport>;
