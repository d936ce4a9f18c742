/*
 * Turns an ordinary guardian model into a ghost without colliders, standing on the shrine's floor.
 * Initialize places it and starts the model request; PrepareMonster alters the model for good, and
 * SetupMonster shows it at the tile. Because of those alterations, models are taken from and
 * returned to the shrine's own model pool.
 */
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Draws the ghost of the guardian that a shrine demands. It cannot be picked, so a tap reaches the shrine's tile.</summary>
public sealed class WmShrineMonsterRenderable : WmMonsterRenderableBase
{
    /// <summary>The height of the shrine's floor.</summary>
    const float GHOST_HEIGHT = 0.052f;
    const int GHOST_QUEUE = 3001;

    static readonly int s_colorAShaderProperty = Shader.Id("_ColorA"), s_colorBShaderProperty = Shader.Id("_ColorB");

    WmGfxManager m_gfx;

    /// <param name="level">The guardian's evolution.</param>
    public override void Initialize(in WmTilePlace place, WmGfxManager gfx, IPoolMgr poolMgr, string type, int level)
    {
        // Stored before the asset is requested, because PrepareMonster reads the ghost's size and
        // colours from it.
        m_gfx = gfx;
        Place(place, yard: null, poolMgr);
        InitializeAsset(poolMgr, type, GetGuardianModelIndex(type, level));
    }

    protected override void ReleaseRenderable(IPoolMgr poolMgr) => poolMgr.ReleaseShrineMonsterRenderable(this);
    protected override AsyncScenode? GetAsyncMonsterScenode() => m_poolMgr.GetAsyncShrineMonsterScenode(Type, m_evolutionModelIndex);
    protected override void ReleaseAsyncMonsterScenode(AsyncScenode model) => m_poolMgr.ReleaseAsyncShrineMonsterScenode(Type, m_evolutionModelIndex, model);

    protected override void PrepareMonster(WmMonster monster)
    {
        Life.Destroy(monster.Get<WmMonsterCollider>());
        Life.Destroy(monster.Collider);
        monster.Transform.LocalScale = new(m_gfx.m_monsterGhostSize);

        // The material lies in the model's bundle, which is open by now.
        var location = GameAssetDatabaseManager.GetGuardian(Type)?.GetState(UiGuardianState.Sacrificed)?.MaterialLocation ?? default;
        // A guardian without a Sacrificed state, or without a material for it, gives an empty
        // location. The ghost is then built from the model's default material.
        var burnt = location.IsEmpty ? null : AssetLoader.Instance.LoadAssetSync<Material>(location.AssetPath, location.AssetBundle);
        // A new material, so that queue, keywords and colours are not written into the loaded one.
        var ghost = new Material(burnt ?? monster.DefaultMaterial) { Queue = GHOST_QUEUE };
        // The burnt material may lack keywords that the model's default material has switched on,
        // so they are carried over.
        foreach (string keyword in monster.DefaultMaterial.Keywords) ghost.Keyword(keyword, on: true);
        ghost.Set(s_colorAShaderProperty, m_gfx.m_monsterGhostColorA);
        ghost.Set(s_colorBShaderProperty, m_gfx.m_monsterGhostColorB);
        monster.SetMaterial(ghost, performInstantly: true);
    }

    protected override void SetupMonster(WmMonster monster)
    {
        monster.SceneObject.SetActive(true);
        // The offset is added to the tile's position: on ground at height 0, the ghost stands at
        // 0.052.
        monster.Transform.LocalPosition = m_position + new Vector3(0, GHOST_HEIGHT, 0);
    }
}
