namespace Tarvenor.WorldMap.Data;

/// <summary>The set of farming grounds changed.</summary>
public sealed class MapDataModelFarmingGroundsChangedSignal : Signal;
