namespace Tarvenor.WorldMap.Data;

/// <summary>The server answered a request for a whole viewport.</summary>
public sealed class DynamicMapDataServiceChangedSignal : Signal<Resp.Viewport>;
