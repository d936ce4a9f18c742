namespace Tarvenor.WorldMap.Data;

/// The client dropped a march without waiting for the server.
public sealed class WmClientTriggeredRemoveMarchSignal : Signal<MapDataMarch>;
