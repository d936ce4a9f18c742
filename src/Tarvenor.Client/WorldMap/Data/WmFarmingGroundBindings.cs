namespace Tarvenor.WorldMap.Data;

/// Farming grounds on the map.
public sealed class WmFarmingGroundBindings : IComponentMapping;
