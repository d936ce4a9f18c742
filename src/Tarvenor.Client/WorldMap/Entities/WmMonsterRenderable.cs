/*
 * Keeps the wanted state of one monster or guardian apart from its model, which may arrive later.
 * The setters store their value and pass it on only if the model can take it. Initialize or
 * InitializeAsMarchGuardian fills the fields and then calls InitializeAsset in the base class.
 * That calls SetupMonster at once for a pooled model, or after loading for a new one, and
 * SetupMonster replays the stored values.
 */
using Tarvenor.Core;
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Records;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Draws a monster on its tile, or a guardian that walks with a march.</summary>
public sealed class WmMonsterRenderable : WmMonsterRenderableBase, IMarchTroopUnit
{
    IntVector2 m_gridPos;
    /// <summary>Null for a monster on its tile.</summary>
    MapDataMarch? m_parentMarch;
    WmAnimationState m_animationState;
    Vector2 m_lookAt;
    float m_groundSpeed;
    /// <summary>
    /// The last value asked of Enabled, kept for a model that is still loading.
    /// </summary>
    bool m_activateWhenLoaded;

    public int Level { get; private set; }
    public bool FullyLoaded => Monster.Exists();

    public bool Enabled
    {
        // Reports the model's real state, so it is false during loading even after true was set.
        get => FullyLoaded && Monster!.SceneObject.ActiveSelf;
        set
        {
            m_activateWhenLoaded = value;
            if (!FullyLoaded || Enabled == value) return;
            Monster!.SceneObject.SetActive(value);
            // Position and animation are applied again after the switch: the animator is only
            // reached while the model is active, so a state set earlier was merely stored.
            Position = m_position;
            AnimationState = m_animationState;
        }
    }

    public new Vector3 Position
    {
        get => m_position;
        set
        {
            m_position = value;
            if (FullyLoaded) Monster!.Transform.LocalPosition = value;
        }
    }

    public Vector2 LookAt
    {
        set
        {
            m_lookAt = value;
            // The map's Y becomes the world's Z, so (0, 1) faces along positive Z.
            if (FullyLoaded) Monster!.Transform.LocalRotation = Maths.LookRotation(new(value.X, 0, value.Y));
        }
    }

    public WmAnimationState AnimationState
    {
        get => m_animationState;
        set
        {
            m_animationState = value;
            if (Enabled) Monster!.Animator.Show(value);
        }
    }

    public float GroundSpeed
    {
        set
        {
            m_groundSpeed = value;
            if (FullyLoaded) Monster!.Animator.FollowGround(value, Monster.m_walkSpeed);
        }
    }

    /// <summary>The index of the look whose highest level is the nearest at or above the given one; -1 if none reaches it.</summary>
    public static int GetEvolutionModelIndex(IMonsterAsset asset, int level)
    {
        // With highest levels 5, 10 and 20, level 7 gives index 1 and level 21 gives -1, which
        // InitializeAsset clamps to 0. The levels need not be sorted; of equal ones the first
        // wins.
        int best = -1;
        for (int i = 0; i < asset.LevelCount; i++)
            if (asset.GetLevel(i).ToLevel >= level && (best < 0 || asset.GetLevel(i).ToLevel < asset.GetLevel(best).ToLevel)) best = i;
        return best;
    }

    public override void Initialize(in WmTilePlace place, WmGfxManager gfx, IPoolMgr poolMgr, string type, int level)
    {
        // Renderables are reused, so what a former use as a guardian left behind is reset here.
        // All of this must precede InitializeAsset, which may set up a pooled model before it
        // returns.
        m_parentMarch = null;
        m_animationState = WmAnimationState.Idle;
        m_groundSpeed = 0;
        m_activateWhenLoaded = true;
        m_gridPos = place.Global;
        Level = level;
        Place(place, gfx.m_yard, poolMgr);
        InitializeAsset(poolMgr, type, GameAssetDatabaseManager.GetMonster(type) is { } asset ? GetEvolutionModelIndex(asset, level) : 0);
    }

    public void InitializeAsMarchGuardian(IPoolMgr poolMgr, MapDataMarch parentMarch, string guardianId,
        int evolutionLevel, Vector2 lookAt, WmAnimationState state)
    {
        // A march that is not null is what makes SetupMonster treat the model as a guardian.
        m_parentMarch = parentMarch;
        m_animationState = state;
        m_activateWhenLoaded = true;
        m_lookAt = lookAt;
        InitializeAsset(poolMgr, guardianId, GetGuardianModelIndex(guardianId, evolutionLevel));
    }

    public override void Enable(IPoolMgr poolMgr, WmMaterialState? materialState, bool enable)
    {
        base.Enable(poolMgr, materialState, enable);
        Enabled = enable;
    }

    protected override void ReleaseRenderable(IPoolMgr poolMgr) => poolMgr.ReleaseMonsterRenderable(this);

    protected override void SetupMonster(WmMonster monster)
    {
        // Set for both uses, because a recycled model may have served the other one before.
        monster.UseAsMarchGuardian = m_parentMarch != null;
        monster.MarchData = m_parentMarch;
        monster.GridPos = m_gridPos;
        Position = m_position;
        // A monster on a tile is not turned here; its heading comes from WmPlayRandomAnimation,
        // which is disabled for guardians.
        if (m_parentMarch != null) LookAt = m_lookAt;
        GroundSpeed = m_groundSpeed;
        // Comes last, so the model is placed before it shows; activating it also plays the stored
        // animation state.
        Enabled = m_activateWhenLoaded;
    }
}
