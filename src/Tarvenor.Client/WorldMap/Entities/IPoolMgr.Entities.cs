using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.WorldMap.Entities;

/// The pools of entities and of their decorations.
public partial interface IPoolMgr
{
    /// The parent of everything that is handed out. It stands at the world's origin.
    Transform Transform { get; }

    WmCityRenderable GetCityRenderable();
    void ReleaseRenderable(WmCityRenderable renderable);
    WmDungeonRenderable GetDungeonRenderable();
    void ReleaseRenderable(WmDungeonRenderable renderable);
    /// A shrine for worship.
    WmFarmingGroundRenderableBase GetFarmingGroundRenderable(WmResourceType resource);
    void ReleaseRenderable(WmFarmingGroundRenderable renderable);
    void ReleaseRenderable(WmShrineRenderable renderable);
    WmShrineMonsterRenderable GetShrineMonsterRenderable();
    void ReleaseShrineMonsterRenderable(WmShrineMonsterRenderable renderable);
    WmDeadMonsterRenderable GetDeadMonsterRenderable();
    void ReleaseDeadMonsterRenderable(WmDeadMonsterRenderable renderable);
    WmMonsterRenderable GetMonsterRenderable();
    void ReleaseMonsterRenderable(WmMonsterRenderable renderable);
    WmAllianceBuildingObject GetAllianceBuildingRenderable();
    WmThroneWarsLocationObject GetThroneWarLocationRenderable();

    /// Null if no such model is waiting; the caller then loads one.
    AsyncScenode? GetAsyncMonsterScenode(string type, int evolutionIndex);
    void ReleaseAsyncMonsterScenode(string type, int evolutionIndex, AsyncScenode model);
    AsyncScenode? GetAsyncShrineMonsterScenode(string type, int evolutionIndex);
    void ReleaseAsyncShrineMonsterScenode(string type, int evolutionIndex, AsyncScenode model);

    /// Markers and effects are handed out visible, and hidden when they come back.
    WmBuildingMarker GetBuildingMarker();
    void ReleaseBuildingMarker(WmBuildingMarker marker);
    WmUnitMarker GetUnitMarker();
    void ReleaseUnitMarker(WmUnitMarker marker);
    WmLootEffect GetLootEffect();
    void ReleaseLootEffect(WmLootEffect effect);
}
