namespace Tarvenor.WorldMap.Data;

/// <summary>A viewport answer was applied to the entity models.</summary>
public sealed class WmViewportUpdatedSignal : Signal;
