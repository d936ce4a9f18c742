namespace Tarvenor.WorldMap.Data;

/// <summary>Asks that the next full viewport answer replaces all entities instead of being merged.</summary>
public sealed class WmClearAllEntitiesSignal : Signal;
