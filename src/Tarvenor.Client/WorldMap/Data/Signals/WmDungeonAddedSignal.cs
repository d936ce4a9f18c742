namespace Tarvenor.WorldMap.Data;

/// <summary>A dungeon was added to its model. The number is a `WmEntityObservers` mask.</summary>
public sealed class WmDungeonAddedSignal : Signal<MapDataDungeon, int>;
