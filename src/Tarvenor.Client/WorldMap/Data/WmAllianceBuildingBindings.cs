namespace Tarvenor.WorldMap.Data;

/// Alliance buildings on the map.
public sealed class WmAllianceBuildingBindings : IComponentMapping;
