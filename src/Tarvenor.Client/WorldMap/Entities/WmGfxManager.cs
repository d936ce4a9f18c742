using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Holds what the world map's terrain and entities look like, and turns it into lookup catalogues. Each catalogue is built at its first use.</summary>
public sealed partial class WmGfxManager : WmBehaviour
{
    /// <summary>Builds all catalogues now, so that no frame has to.</summary>
    public void Initialize()
    {
        InitializeTerrain();
        InitializeEntities();
    }

    partial void InitializeTerrain();
    partial void InitializeEntities();
}
