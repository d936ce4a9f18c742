using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Data;

/// <summary>The terrain of a sector with the textures that paint it.</summary>
public interface IStaticSectorData
{
    IGridData GridData { get; }
    WmMaterialState MaterialState { get; }
    /// <summary>Null if it could not be loaded; the sector is drawn without it.</summary>
    Texture? SplatMapData { get; }
    Texture? WaterDepthMap { get; }

    void UnloadAssets();
}
