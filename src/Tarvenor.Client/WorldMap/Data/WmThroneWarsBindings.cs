namespace Tarvenor.WorldMap.Data;

/// The throne on the map.
public sealed class WmThroneWarsBindings : IComponentMapping;
