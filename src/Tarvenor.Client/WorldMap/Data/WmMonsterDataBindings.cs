namespace Tarvenor.WorldMap.Data;

/// Monsters on the map.
public sealed class WmMonsterDataBindings : IComponentMapping;
