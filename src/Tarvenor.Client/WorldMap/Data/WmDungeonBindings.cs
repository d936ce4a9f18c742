namespace Tarvenor.WorldMap.Data;

/// Dungeons on the map.
public sealed class WmDungeonBindings : IComponentMapping;
