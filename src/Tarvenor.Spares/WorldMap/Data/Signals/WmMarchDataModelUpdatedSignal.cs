namespace Tarvenor.WorldMap.Data;

/// The march model applied an answer.
public sealed class WmMarchDataModelUpdatedSignal : Signal;
