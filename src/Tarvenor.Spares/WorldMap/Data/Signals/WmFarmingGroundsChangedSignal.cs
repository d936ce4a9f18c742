namespace Tarvenor.WorldMap.Data;

/// The farming grounds on the map changed.
public sealed class WmFarmingGroundsChangedSignal : Signal;
