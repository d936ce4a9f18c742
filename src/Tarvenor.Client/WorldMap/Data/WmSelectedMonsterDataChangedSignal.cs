namespace Tarvenor.WorldMap.Data;

/// The chosen monster changed.
public sealed class WmSelectedMonsterDataChangedSignal : Signal;
