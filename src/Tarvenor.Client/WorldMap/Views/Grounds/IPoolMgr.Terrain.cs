/*
 * Lends out doodad renderables, which WmDoodadRenderable.Release hands back through
 * ReleaseRenderable.
 */
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Entities;

public partial interface IPoolMgr
{
    WmTileRenderableFactory TileRenderables { get; }

    WmDoodadRenderable GetDoodadRenderable();
    void ReleaseRenderable(WmDoodadRenderable renderable);
}
