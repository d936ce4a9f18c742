namespace Tarvenor.WorldMap.Data;

/// A monster changed: the `WmEntityObservers` mask, and whether its figure must be rebuilt.
public sealed class WmMonsterUpdatedSignal : Signal<MapDataMonster, int, bool>;
