using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Data;

/// The terrain of a sector with the textures that paint it.
public interface IStaticSectorData
{
    IGridData GridData { get; }
    WmMaterialState MaterialState { get; }
    /// Null if it could not be loaded; the sector is drawn without it.
    Texture? SplatMapData { get; }
    Texture? WaterDepthMap { get; }

    void UnloadAssets();
}
