namespace Tarvenor.WorldMap.Data;

/// <summary>The march model applied an answer.</summary>
public sealed class WmMarchDataModelUpdatedSignal : Signal;
