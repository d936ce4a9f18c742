namespace Tarvenor.WorldMap.Data;

/// <summary>The client dropped a march without waiting for the server.</summary>
public sealed class WmClientTriggeredRemoveMarchSignal : Signal<MapDataMarch>;
