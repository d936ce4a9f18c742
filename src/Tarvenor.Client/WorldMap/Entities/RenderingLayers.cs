namespace Tarvenor.WorldMap.Entities;

/// <summary>The engine layers of what the world map draws.</summary>
public static class RenderingLayers
{
    public const int DEFAULT = Layers.Default, TERRAIN = Layers.Terrain;
}
