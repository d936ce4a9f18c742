namespace Tarvenor.WorldMap.Data;

/// A dungeon is to be dropped by the observers in the `WmEntityObservers` mask.
public sealed class WmDungeonRemovedSignal : Signal<MapDataDungeon, int>;
