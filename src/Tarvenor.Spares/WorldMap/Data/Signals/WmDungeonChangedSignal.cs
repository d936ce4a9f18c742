namespace Tarvenor.WorldMap.Data;

/// A dungeon on the map changed.
public sealed class WmDungeonChangedSignal : Signal;
