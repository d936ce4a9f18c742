/*
 * Stands for one marching figure before, during and after the loading of its model. The setters
 * store each value and pass it on if the model is there; OnTroopLoaded replays the stored values
 * once it arrives. Callers can therefore steer a troop without knowing whether it is visible yet.
 * Release returns the model and then the renderable to the pools, or marks a model that has not
 * arrived for deletion.
 */
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Draws a soldier, merchant or raven in the column of a march. The model is loaded asynchronously and recycled per type.</summary>
public sealed class WmTroopRenderable : IMarchTroopUnit
{
    /// <summary>
    /// Made once per renderable, so that reuse does not allocate a delegate for every request.
    /// </summary>
    readonly Action<IAsync<SceneObject>> m_onLoaded;
    IPoolMgr m_poolMgr = null!;
    string m_type = "";
    MapDataMarch? m_parentMarch;
    Color m_color;
    /// <summary>
    /// The current request, and also the mark by which OnTroopLoaded recognises its own model.
    /// </summary>
    AsyncScenode? m_asyncGameObject;
    /// <summary>Null until the model has arrived.</summary>
    WmTroop? m_troop;
    Vector3 m_position;
    Vector2 m_lookAt;
    float m_groundSpeed;
    WmAnimationState m_animationState;
    bool m_enabled;

    public WmTroopRenderable() => m_onLoaded = OnTroopLoaded;

    public bool Enabled
    {
        get => m_enabled;
        set
        {
            m_enabled = value;
            if (m_troop == null || m_troop.SceneObject.ActiveSelf == value) return;
            m_troop.SceneObject.SetActive(value);
            // The setter of AnimationState skips the animator while the troop is disabled, so the
            // state is shown again after activation.
            AnimationState = m_animationState;
        }
    }

    public Vector3 Position
    {
        get => m_position;
        set
        {
            m_position = value;
            m_troop?.Transform.LocalPosition = value;
        }
    }

    public Vector2 LookAt
    {
        set
        {
            m_lookAt = value;
            // The map direction lies on the ground, so its Y becomes the scene's Z: (0, 1) looks
            // along (0, 0, 1).
            m_troop?.Transform.LocalRotation = Maths.LookRotation(new(value.X, 0, value.Y));
        }
    }

    public WmAnimationState AnimationState
    {
        get => m_animationState;
        set
        {
            m_animationState = value;
            if (m_enabled) m_troop?.Animator.Show(value);
        }
    }

    public float GroundSpeed
    {
        set
        {
            m_groundSpeed = value;
            m_troop?.Animator.FollowGround(value, m_troop.m_walkSpeed);
        }
    }

    /// <param name="type">One of the ids in `TroopAssets`.</param>
    /// <param name="color">Of the owner.</param>
    public void Initialize(IPoolMgr poolMgr, MapDataMarch parentMarch, string type, Color color)
    {
        m_poolMgr = poolMgr;
        m_parentMarch = parentMarch;
        m_type = type;
        m_color = color;
        // Assigned before the callback is registered, because OnTroopLoaded ignores any model but
        // this one.
        m_asyncGameObject = poolMgr.GetAsyncTroopScenode(type) ?? new(GameAssetDatabaseManager.GetTroop(type)?.PrefabLocation ?? default, active: false);
        m_asyncGameObject.WhenLoaded(m_onLoaded);
    }

    /// <summary>A model that is still loading is thrown away when it arrives.</summary>
    public void Release(IPoolMgr poolMgr)
    {
        // Has to run while m_troop is still set, so that the model enters the pool inactive.
        Enabled = false;
        if (m_troop != null)
        {
            m_troop.MarchData = null;
            poolMgr.ReleaseAsyncTroopGameObject(m_type, m_asyncGameObject!);
        }
        else m_asyncGameObject?.ToBeDeleted = true;
        m_asyncGameObject = null;
        m_troop = null;
        m_parentMarch = null;
        poolMgr.ReleaseTroopRenderable(this);
    }

    void OnTroopLoaded(IAsync<SceneObject> model)
    {
        // Drops a model whose request was released or replaced while it was loading, and one
        // without a WmTroop.
        if (model != m_asyncGameObject || model.Asset?.Get<WmTroop>() is not { } troop) return;
        m_troop = troop;
        troop.Transform.SetParent(m_poolMgr.Transform, keepWorld: false);
        troop.MarchData = m_parentMarch;
        troop.m_renderer.Tint = m_color;
        Position = m_position;
        LookAt = m_lookAt;
        GroundSpeed = m_groundSpeed;
        // Comes last, so that the figure appears only when it is placed, turned and tinted.
        Enabled = m_enabled;
    }
}
