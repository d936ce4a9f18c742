namespace Tarvenor.WorldMap.Data;

/// <summary>A monster changed: the `WmEntityObservers` mask, and whether its figure must be rebuilt.</summary>
public sealed class WmMonsterUpdatedSignal : Signal<MapDataMonster, int, bool>;
