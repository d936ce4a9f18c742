namespace Tarvenor.WorldMap.Entities;

/// Draws a field, a clay bank or a gold vein.
public sealed class WmFarmingGroundRenderable : WmFarmingGroundRenderableBase
{
    protected override void ReleaseRenderable(IPoolMgr poolMgr) => poolMgr.ReleaseRenderable(this);
}
