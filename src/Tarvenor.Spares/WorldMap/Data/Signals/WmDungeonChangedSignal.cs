namespace Tarvenor.WorldMap.Data;

/// <summary>A dungeon on the map changed.</summary>
public sealed class WmDungeonChangedSignal : Signal;
