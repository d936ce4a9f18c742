namespace Tarvenor.WorldMap.Entities;

/// Draws a dungeon.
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
        poolMgr.ReleaseRenderable(this);
    }
}
