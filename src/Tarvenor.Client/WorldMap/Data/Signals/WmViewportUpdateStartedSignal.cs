namespace Tarvenor.WorldMap.Data;

/// <summary>A viewport answer is about to be applied to the entity models.</summary>
public sealed class WmViewportUpdateStartedSignal : Signal;
