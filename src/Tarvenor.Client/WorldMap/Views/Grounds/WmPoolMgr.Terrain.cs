/*
 * Keeps the pools of doodad and tile renderables for WmPoolMgr. Doodads are taken and returned
 * through its own methods, tiles through the TileRenderables factory, and ClearTerrainPools
 * empties both.
 */
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Entities;

public sealed partial class WmPoolMgr
{
    readonly WmRenderablePool<WmDoodadRenderable> m_doodadRenderablePool = new();

    public WmTileRenderableFactory TileRenderables { get; } = new();

    public WmDoodadRenderable GetDoodadRenderable() => m_doodadRenderablePool.GetRenderable();
    public void ReleaseRenderable(WmDoodadRenderable renderable) => m_doodadRenderablePool.ReleaseRenderable(renderable);

    partial void ClearTerrainPools()
    {
        m_doodadRenderablePool.Clear();
        TileRenderables.Clear();
    }
}
