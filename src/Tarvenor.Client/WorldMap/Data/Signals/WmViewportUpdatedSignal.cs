namespace Tarvenor.WorldMap.Data;

/// A viewport answer was applied to the entity models.
public sealed class WmViewportUpdatedSignal : Signal;
