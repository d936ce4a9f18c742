namespace Tarvenor.WorldMap.Data;

/// <summary>The strategic map model applied an answer.</summary>
public sealed class StrategicMapModelUpdatedSignal : Signal;
