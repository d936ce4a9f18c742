namespace Tarvenor.WorldMap.Data;

/// <summary>A dungeon changed: the `WmEntityObservers` mask, and whether its figure must be rebuilt.</summary>
public sealed class WmDungeonUpdatedSignal : Signal<MapDataDungeon, int, bool>;
