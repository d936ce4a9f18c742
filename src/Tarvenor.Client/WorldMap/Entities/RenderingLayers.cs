namespace Tarvenor.WorldMap.Entities;

/// The engine layers of what the world map draws.
public static class RenderingLayers
{
    public const int DEFAULT = Layers.Default, TERRAIN = Layers.Terrain;
}
