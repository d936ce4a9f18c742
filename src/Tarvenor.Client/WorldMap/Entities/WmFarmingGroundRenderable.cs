namespace Tarvenor.WorldMap.Entities;

/// <summary>Draws a field, a clay bank or a gold vein.</summary>
public sealed class WmFarmingGroundRenderable : WmFarmingGroundRenderableBase
{
    protected override void ReleaseRenderable(IPoolMgr poolMgr) => poolMgr.ReleaseRenderable(this);
}
