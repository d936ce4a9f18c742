namespace Tarvenor.WorldMap.Data;

/// <summary>The server sent what the strategic map shows.</summary>
public sealed class StrategicMapServiceChangedSignal : Signal<Resp.StrategicMapInfo>;
