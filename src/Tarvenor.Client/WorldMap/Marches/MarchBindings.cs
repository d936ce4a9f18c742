namespace Tarvenor.WorldMap.Marches;

/// Marches seen on the map.
public sealed class MarchBindings : IComponentMapping;
