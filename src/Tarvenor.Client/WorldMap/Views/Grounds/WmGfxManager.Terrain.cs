/*
 * Creates the catalogues of tiles and doodads on first request and keeps them; InitializeTerrain
 * requests both, so their meshes load then.
 */
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Entities;

public sealed partial class WmGfxManager
{
    WmGfxTiles? m_wmGfxTiles;
    WmGfxDoodads? m_wmGfxDoodads;

    public WmGfxTiles GetWmGfxTiles() => m_wmGfxTiles ??= new(WmGroundLook.Tiles());
    public WmGfxDoodads GetWmGfxDoodads() => m_wmGfxDoodads ??= new(WmGroundLook.Doodads());

    partial void InitializeTerrain()
    {
        GetWmGfxTiles();
        GetWmGfxDoodads();
    }
}
