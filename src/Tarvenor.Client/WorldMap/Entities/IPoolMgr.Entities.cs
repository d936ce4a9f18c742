using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.WorldMap.Entities;

/// <summary>The pools of entities and of their decorations.</summary>
public partial interface IPoolMgr
{
    /// <summary>The parent of everything that is handed out. It stands at the world's origin.</summary>
    Transform Transform { get; }

    WmCityRenderable GetCityRenderable();
    void ReleaseRenderable(WmCityRenderable renderable);
    WmDungeonRenderable GetDungeonRenderable();
    void ReleaseRenderable(WmDungeonRenderable renderable);
    /// <summary>A shrine for worship.</summary>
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

    /// <summary>Null if no such model is waiting; the caller then loads one.</summary>
    AsyncScenode? GetAsyncMonsterScenode(string type, int evolutionIndex);
    void ReleaseAsyncMonsterScenode(string type, int evolutionIndex, AsyncScenode model);
    AsyncScenode? GetAsyncShrineMonsterScenode(string type, int evolutionIndex);
    void ReleaseAsyncShrineMonsterScenode(string type, int evolutionIndex, AsyncScenode model);

    /// <summary>Markers and effects are handed out visible, and hidden when they come back.</summary>
    WmBuildingMarker GetBuildingMarker();
    void ReleaseBuildingMarker(WmBuildingMarker marker);
    WmUnitMarker GetUnitMarker();
    void ReleaseUnitMarker(WmUnitMarker marker);
    WmLootEffect GetLootEffect();
    void ReleaseLootEffect(WmLootEffect effect);
}
