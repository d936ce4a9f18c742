namespace Tarvenor.WorldMap.Data;

/// The set of farming grounds changed.
public sealed class MapDataModelFarmingGroundsChangedSignal : Signal;
