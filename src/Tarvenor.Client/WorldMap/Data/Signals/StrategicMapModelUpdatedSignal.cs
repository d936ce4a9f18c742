namespace Tarvenor.WorldMap.Data;

/// The strategic map model applied an answer.
public sealed class StrategicMapModelUpdatedSignal : Signal;
