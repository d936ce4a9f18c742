/*
 * Keeps idle renderables, models, markers and effects of map entities, so that showing another
 * entity can reuse an object instead of building one. Renderable pools fall back to a new
 * instance, model pools are keyed by type and evolution and may return null, and markers are
 * cloned from authored templates. Whoever takes a pooled object returns it through the matching
 * release method. HandleLowMemory reaches these pools through ClearEntityPools. A counter per
 * frame also rations how many entities are decorated at once.
 */
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.WorldMap.Entities;

/// <summary>The pools of entities and of their decorations.</summary>
public sealed partial class WmPoolMgr
{
    const int DECORATIONS_PER_FRAME = 8;

    [Authored] public WmBuildingMarker m_buildingMarker;
    [Authored] public WmUnitMarker m_unitMarker;
    [Authored] public WmLootEffect m_lootEffect;
    [Authored] public WmBurningCity m_genericBurningCity;
    [Authored] public SceneObject m_genericBurningDungeon;

    readonly WmRenderablePool<WmCityRenderable> m_cityRenderablePool = new();
    readonly WmRenderablePool<WmDungeonRenderable> m_dungeonRenderablePool = new();
    readonly WmRenderablePool<WmFarmingGroundRenderable> m_farmingGroundRenderablePool = new();
    readonly WmRenderablePool<WmShrineRenderable> m_shrineRenderablePool = new();
    readonly WmRenderablePool<WmDeadMonsterRenderable> m_deadMonsterGameObjectPool = new();
    readonly WmRenderablePool<WmShrineMonsterRenderable> m_shrineMonsterGameObjectPool = new();
    readonly WmRenderablePool<WmMonsterRenderable> m_monsterGameObjectPool = new();
    /// <summary>
    /// Shrine ghosts have a model pool of their own, because WmShrineMonsterRenderable strips a
    /// model's colliders, rescales it and replaces its material. From a shared pool, an ordinary
    /// monster could receive such an altered model.
    /// </summary>
    readonly WmModelPool m_asyncMonsterGameObjectPool = new(), m_asyncShrineMonsterGameObjectPool = new();
    int m_decorationFrame, m_decorations;

    /// <summary>
    /// Made at first use, because a field initialiser cannot read the authored template of its own
    /// instance.
    /// </summary>
    WmClonePool<WmBuildingMarker> BuildingMarkers => field ??= new(m_buildingMarker);
    WmClonePool<WmUnitMarker> UnitMarkers => field ??= new(m_unitMarker);
    WmClonePool<WmLootEffect> LootEffects => field ??= new(m_lootEffect);
    WmClonePool<WmBurningCity> BurningCities => field ??= new(m_genericBurningCity);
    Stack<SceneObject> BurningDungeons { get; } = [];

    public WmCityRenderable GetCityRenderable() => m_cityRenderablePool.GetRenderable();
    public void ReleaseRenderable(WmCityRenderable renderable) => m_cityRenderablePool.ReleaseRenderable(renderable);
    public WmDungeonRenderable GetDungeonRenderable() => m_dungeonRenderablePool.GetRenderable();
    public void ReleaseRenderable(WmDungeonRenderable renderable) => m_dungeonRenderablePool.ReleaseRenderable(renderable);

    /// <summary>
    /// Grounds that yield Worship are shrines, with a class and a pool of their own. Callers get
    /// the shared base type; on return, the static type of the argument selects the overload of
    /// ReleaseRenderable, and with it the pool.
    /// </summary>
    public WmFarmingGroundRenderableBase GetFarmingGroundRenderable(WmResourceType resource) =>
        resource == WmResourceType.Worship ? m_shrineRenderablePool.GetRenderable() : m_farmingGroundRenderablePool.GetRenderable();
    public void ReleaseRenderable(WmFarmingGroundRenderable renderable) => m_farmingGroundRenderablePool.ReleaseRenderable(renderable);
    public void ReleaseRenderable(WmShrineRenderable renderable) => m_shrineRenderablePool.ReleaseRenderable(renderable);

    public WmShrineMonsterRenderable GetShrineMonsterRenderable() => m_shrineMonsterGameObjectPool.GetRenderable();
    public void ReleaseShrineMonsterRenderable(WmShrineMonsterRenderable renderable) => m_shrineMonsterGameObjectPool.ReleaseRenderable(renderable);
    public WmDeadMonsterRenderable GetDeadMonsterRenderable() => m_deadMonsterGameObjectPool.GetRenderable();
    public void ReleaseDeadMonsterRenderable(WmDeadMonsterRenderable renderable) => m_deadMonsterGameObjectPool.ReleaseRenderable(renderable);
    public WmMonsterRenderable GetMonsterRenderable() => m_monsterGameObjectPool.GetRenderable();
    public void ReleaseMonsterRenderable(WmMonsterRenderable renderable) => m_monsterGameObjectPool.ReleaseRenderable(renderable);

    public WmAllianceBuildingObject GetAllianceBuildingRenderable() => new();
    public WmThroneWarsLocationObject GetThroneWarLocationRenderable() => new();

    /// <summary>
    /// On null the caller has to load the model itself. The type and index given at release must be
    /// those of the request, since they are the key under which the next caller finds the model.
    /// </summary>
    public AsyncScenode? GetAsyncMonsterScenode(string type, int evolutionIndex) => m_asyncMonsterGameObjectPool.Get(type, evolutionIndex);
    public void ReleaseAsyncMonsterScenode(string type, int evolutionIndex, AsyncScenode model) =>
        m_asyncMonsterGameObjectPool.Release(type, evolutionIndex, model);
    public AsyncScenode? GetAsyncShrineMonsterScenode(string type, int evolutionIndex) => m_asyncShrineMonsterGameObjectPool.Get(type, evolutionIndex);
    public void ReleaseAsyncShrineMonsterScenode(string type, int evolutionIndex, AsyncScenode model) =>
        m_asyncShrineMonsterGameObjectPool.Release(type, evolutionIndex, model);

    /// <summary>False once this frame has decorated its share of new entities.
    /// A plate costs several times what its entity does, so a crowd gets them by and by.</summary>
    public bool TryTakeDecorationTurn()
    {
        // The first call in a new frame restarts the count, so nothing has to reset it between
        // frames.
        if (m_decorationFrame != Time.Frame) m_decorations = 0;
        m_decorationFrame = Time.Frame;
        // Refused calls count as well. Calls one to eight in a frame return true; the ninth raises
        // the count to 9 and returns false, and the caller has to ask again in a later frame.
        return ++m_decorations <= DECORATIONS_PER_FRAME;
    }

    public WmBuildingMarker GetBuildingMarker() => BuildingMarkers.Get();
    public void ReleaseBuildingMarker(WmBuildingMarker marker) => BuildingMarkers.Release(marker);
    public WmUnitMarker GetUnitMarker() => UnitMarkers.Get();
    public void ReleaseUnitMarker(WmUnitMarker marker) => UnitMarkers.Release(marker);
    public WmLootEffect GetLootEffect() => LootEffects.Get();
    public void ReleaseLootEffect(WmLootEffect effect) => LootEffects.Release(effect);
    public WmBurningCity GetBurningCity() => BurningCities.Get();
    public void ReleaseBurningCity(WmBurningCity effect) => BurningCities.Release(effect);

    /// <summary>The effect is handed out inactive, so that the caller can place it first.</summary>
    public SceneObject GetBurningDungeon() => BurningDungeons.TryPop(out var effect) ? effect : Life.Clone(m_genericBurningDungeon, Transform);

    public void ReleaseBurningDungeon(SceneObject effect)
    {
        // An effect that has been destroyed in the meantime must not enter the stack, or
        // GetBurningDungeon would hand it out later.
        if (!effect.Exists()) return;
        // Switched off before it is stored, so that a reused effect is handed out inactive, too.
        effect.SetActive(false);
        BurningDungeons.Push(effect);
    }

    /// <summary>
    /// Runs when memory is low. Clearing a renderable pool only drops its references to idle
    /// instances; a renderable in use is not in the stack and can still be released into it
    /// afterwards.
    /// </summary>
    partial void ClearEntityPools()
    {
        m_cityRenderablePool.Clear();
        m_dungeonRenderablePool.Clear();
        m_farmingGroundRenderablePool.Clear();
        m_shrineRenderablePool.Clear();
        m_monsterGameObjectPool.Clear();
        UnitMarkers.Clear();
        BuildingMarkers.Clear();
        m_asyncMonsterGameObjectPool.DestroyAll();
        m_asyncShrineMonsterGameObjectPool.DestroyAll();
    }
}
