namespace Tarvenor.WorldMap.Data;

/// The server answered a request for a whole viewport.
public sealed class DynamicMapDataServiceChangedSignal : Signal<Resp.Viewport>;
