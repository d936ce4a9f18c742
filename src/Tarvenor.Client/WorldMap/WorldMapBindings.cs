namespace Tarvenor.WorldMap;

/// The world map as a whole.
public sealed class WorldMapBindings : IComponentMapping;
