/*
 * Borrows a worship farming ground renderable from the pool, enables it at the monster's place and
 * gives it back on release; the monster's type and level play no part.
 */
namespace Tarvenor.WorldMap.Entities;

/// <summary>Draws the empty shrine that a slain monster leaves until the server replaces it with a farming ground.</summary>
public sealed class WmDeadMonsterRenderable : WmMonsterRenderableBase
{
    WmFarmingGroundRenderableBase? m_shrineRenderable;

    public override void Initialize(in WmTilePlace place, WmGfxManager gfx, IPoolMgr poolMgr, string type, int level)
    {
        Place(place, yard: null, poolMgr);
        // Without a model the field stays null, and the release has no shrine to return.
        if (gfx.GetWmGfxFarmingGrounds().GetFarmingGround(WmResourceType.Worship) is not { } model) return;
        m_shrineRenderable = poolMgr.GetFarmingGroundRenderable(WmResourceType.Worship);
        m_shrineRenderable.Initialize(model, null, place, gfx, poolMgr);
        m_shrineRenderable.Enable(poolMgr, null, true);
    }

    protected override void ReleaseRenderable(IPoolMgr poolMgr)
    {
        m_shrineRenderable?.Release(poolMgr);
        // Otherwise a reused object could release the same shrine twice.
        m_shrineRenderable = null;
        poolMgr.ReleaseDeadMonsterRenderable(this);
    }
}
