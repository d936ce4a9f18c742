namespace Tarvenor.WorldMap.Data;

/// The data of the selected dungeon changed.
public sealed class WmSelectedDungeonDataChangedSignal : Signal;
