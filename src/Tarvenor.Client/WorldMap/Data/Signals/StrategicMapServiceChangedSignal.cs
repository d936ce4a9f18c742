namespace Tarvenor.WorldMap.Data;

/// The server sent what the strategic map shows.
public sealed class StrategicMapServiceChangedSignal : Signal<Resp.StrategicMapInfo>;
