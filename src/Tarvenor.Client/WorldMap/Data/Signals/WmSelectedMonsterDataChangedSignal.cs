namespace Tarvenor.WorldMap.Data;

/// The data of the selected monster changed.
public sealed class WmSelectedMonsterDataChangedSignal : Signal;
