using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Base class of the renderables that show an animated model. The model is loaded asynchronously and recycled per type and look.</summary>
public abstract class WmMonsterRenderableBase : WmEntityRenderable
{
    readonly Action<IAsync<SceneObject>> m_onLoaded;
    AsyncScenode? m_asyncGameObject;
    bool m_delayedRelease;

    protected IPoolMgr m_poolMgr;
    protected int m_evolutionModelIndex;

    protected WmMonsterRenderableBase() : base(EntityFlags.Monster, WmEntityType.Monster) => m_onLoaded = OnMonsterLoaded;

    /// <summary>The id of the monster's or guardian's type.</summary>
    public string Type { get; private set; } = "";

    /// <summary>Null until the model has arrived.</summary>
    protected WmMonster? Monster { get; private set; }

    /// <summary>Shows the model that the level gives. A type without an asset shows nothing.</summary>
    public abstract void Initialize(in WmTilePlace place, WmGfxManager gfx, IPoolMgr poolMgr, string type, int level);

    /// <summary>While its model is loading, the renderable stays out of its pool: it is returned when the model arrives.</summary>
    public override void Release(IPoolMgr poolMgr)
    {
        base.Release(poolMgr);
        m_delayedRelease = m_asyncGameObject is { IsLoaded: false, Asset: null };
        if (m_delayedRelease) return;
        if (Monster.OrNone() is { } monster)
        {
            monster.SceneObject.SetActive(false);
            ReleaseAsyncMonsterScenode(m_asyncGameObject!);
        }
        m_asyncGameObject = null;
        Monster = null;
        ReleaseRenderable(poolMgr);
    }

    protected abstract void ReleaseRenderable(IPoolMgr poolMgr);

    protected virtual AsyncScenode? GetAsyncMonsterScenode() => m_poolMgr.GetAsyncMonsterScenode(Type, m_evolutionModelIndex);
    protected virtual void ReleaseAsyncMonsterScenode(AsyncScenode model) => m_poolMgr.ReleaseAsyncMonsterScenode(Type, m_evolutionModelIndex, model);

    /// <summary>Runs once for each model, before its first use.</summary>
    protected virtual void PrepareMonster(WmMonster monster) { }
    /// <summary>Places and activates the model.</summary>
    protected virtual void SetupMonster(WmMonster monster) { }

    /// <summary>The index of the model that a guardian of this evolution has on the map.</summary>
    protected static int GetGuardianModelIndex(string type, int evolutionLevel) =>
        GameAssetDatabaseManager.GetGuardian(type) is { EvolutionLevelCount: > 0 } guardian
            ? guardian.GetEvolutionLevelData(evolutionLevel).WmMonsterAssetNumber - 1
            : 0;

    protected void InitializeAsset(IPoolMgr poolMgr, string type, int modelIndex)
    {
        m_poolMgr = poolMgr;
        Type = type;
        if (GameAssetDatabaseManager.GetMonster(type) is not { LevelCount: > 0 } asset) return;
        m_evolutionModelIndex = Math.Clamp(modelIndex, 0, asset.LevelCount - 1);
        m_asyncGameObject = GetAsyncMonsterScenode();
        if (m_asyncGameObject != null)
        {
            SetupMonster(Monster = m_asyncGameObject.Asset!.Get<WmMonster>()!);
            return;
        }
        m_asyncGameObject = new(asset.GetLevel(m_evolutionModelIndex).PrefabLocation, active: false);
        m_asyncGameObject.WhenLoaded(m_onLoaded);
    }

    void OnMonsterLoaded(IAsync<SceneObject> model)
    {
        if (!m_poolMgr.Exists())
        {
            Life.Destroy(model.Asset);
            return;
        }
        Monster = model.Asset?.Get<WmMonster>();
        if (Monster != null)
        {
            Monster.Transform.SetParent(m_poolMgr.Transform, keepWorld: false);
            PrepareMonster(Monster);
        }
        if (m_delayedRelease) Release(m_poolMgr);
        else if (Monster != null) SetupMonster(Monster);
    }
}
