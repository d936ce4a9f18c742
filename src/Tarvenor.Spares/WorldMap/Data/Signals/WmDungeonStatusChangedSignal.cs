namespace Tarvenor.WorldMap.Data;

/// <summary>The status of a dungeon on the map changed.</summary>
public sealed class WmDungeonStatusChangedSignal : Signal;
