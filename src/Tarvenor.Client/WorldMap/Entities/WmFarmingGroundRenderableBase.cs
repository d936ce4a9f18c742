using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Draws a farming ground in the look and the size of its level.</summary>
public abstract class WmFarmingGroundRenderableBase() : WmEntityRenderable(EntityFlags.FarmingGround, WmEntityType.FarmingGround)
{
    Vector3 m_scale = Vector3.One;

    /// <param name="data">Null shows the first level.</param>
    public virtual void Initialize(WmFarmingGroundGfxModel model, MapDataFarmingGround? data, in WmTilePlace place, WmGfxManager gfx, IPoolMgr poolMgr)
    {
        int level = data?.Level ?? 1;
        m_meshes = model.GetEntries(level);
        m_scale = model.GetScaling(level);
        Place(place, gfx.m_yard, poolMgr);
    }

    public override void Release(IPoolMgr poolMgr)
    {
        base.Release(poolMgr);
        ReleaseRenderable(poolMgr);
    }

    protected override Vector3 GetScale() => m_scale;
    protected abstract void ReleaseRenderable(IPoolMgr poolMgr);
}
