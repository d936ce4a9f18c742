namespace Tarvenor.WorldMap.Data;

/// A dungeon was added to its model. The number is a `WmEntityObservers` mask.
public sealed class WmDungeonAddedSignal : Signal<MapDataDungeon, int>;
