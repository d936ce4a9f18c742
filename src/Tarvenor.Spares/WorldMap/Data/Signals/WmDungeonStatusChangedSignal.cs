namespace Tarvenor.WorldMap.Data;

/// The status of a dungeon on the map changed.
public sealed class WmDungeonStatusChangedSignal : Signal;
