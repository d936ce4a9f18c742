namespace Tarvenor.WorldMap.Data;

/// <summary>A dungeon is to be dropped by the observers in the `WmEntityObservers` mask.</summary>
public sealed class WmDungeonRemovedSignal : Signal<MapDataDungeon, int>;
