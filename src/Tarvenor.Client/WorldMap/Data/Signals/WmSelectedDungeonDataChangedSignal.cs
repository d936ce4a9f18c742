namespace Tarvenor.WorldMap.Data;

/// <summary>The data of the selected dungeon changed.</summary>
public sealed class WmSelectedDungeonDataChangedSignal : Signal;
