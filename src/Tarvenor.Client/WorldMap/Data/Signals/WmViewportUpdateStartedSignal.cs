namespace Tarvenor.WorldMap.Data;

/// A viewport answer is about to be applied to the entity models.
public sealed class WmViewportUpdateStartedSignal : Signal;
