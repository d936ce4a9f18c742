/*
 * Takes its meshes from the given look and stands on the yard of the graphics manager.
 */
namespace Tarvenor.WorldMap.Entities;

/// <summary>Draws a dungeon.</summary>
public sealed class WmDungeonRenderable() : WmEntityRenderable(EntityFlags.Dungeon, WmEntityType.Dungeon)
{
    public void Initialize(WmDungeonGfxModel model, in WmTilePlace place, WmGfxManager gfx, IPoolMgr poolMgr)
    {
        m_meshes = model.Entries;
        Place(place, gfx.m_yard, poolMgr);
    }

    public override void Release(IPoolMgr poolMgr)
    {
        base.Release(poolMgr);
        // Pooled last, after the base class has finished its release.
        poolMgr.ReleaseRenderable(this);
    }
}
