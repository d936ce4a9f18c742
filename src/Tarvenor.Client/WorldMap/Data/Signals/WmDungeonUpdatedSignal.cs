namespace Tarvenor.WorldMap.Data;

/// A dungeon changed: the `WmEntityObservers` mask, and whether its figure must be rebuilt.
public sealed class WmDungeonUpdatedSignal : Signal<MapDataDungeon, int, bool>;
