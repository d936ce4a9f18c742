namespace Tarvenor.WorldMap.Data;

/// <summary>The farming grounds on the map changed.</summary>
public sealed class WmFarmingGroundsChangedSignal : Signal;
