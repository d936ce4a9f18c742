/*
 * Adds a guardian's ghost to the drawing of a farming ground. The shrine owns the ghost from
 * Initialize until its own release, and each goes back to its own pool.
 */
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Draws a shrine, with the ghost of the guardian that it demands.</summary>
public sealed class WmShrineRenderable : WmFarmingGroundRenderableBase
{
    WmShrineMonsterRenderable? m_ghost;

    public override void Initialize(WmFarmingGroundGfxModel model, MapDataFarmingGround? data, in WmTilePlace place, WmGfxManager gfx, IPoolMgr poolMgr)
    {
        base.Initialize(model, data, place, gfx, poolMgr);
        // Without data there is no demanded guardian, so the shrine stands without a ghost.
        if (data == null) return;
        m_ghost = poolMgr.GetShrineMonsterRenderable();
        m_ghost.Initialize(place, gfx, poolMgr, data.RequiredGuardianType, data.RequiredGuardianEvolution);
    }

    protected override void ReleaseRenderable(IPoolMgr poolMgr)
    {
        m_ghost?.Release(poolMgr);
        // Forgotten because this shrine is reused: otherwise its next release could return a ghost
        // that already serves another shrine.
        m_ghost = null;
        poolMgr.ReleaseRenderable(this);
    }
}
