namespace Tarvenor.WorldMap.Data;

/// The chosen dungeon changed.
public sealed class WmSelectedDungeonDataChangedSignal : Signal;
