namespace Tarvenor.WorldMap.Data;

/// Cities on the map.
public sealed class WmCityBindings : IComponentMapping;
