namespace Tarvenor.WorldMap.Data;

/// Asks that the next full viewport answer replaces all entities instead of being merged.
public sealed class WmClearAllEntitiesSignal : Signal;
