using Tarvenor.CityScene.Feedback;
using Tarvenor.Core;
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.CityScene.Buildings;

/// <summary>A building slot of the city and the building on it. The view does not read game data: its mediator sets the properties,
/// and changes are shown in the next frame.</summary>
public sealed class Building : CityPointOfInterest
{
    public const string FLAMES_TAG = "Flames";

    const float ABOVE_ROOF = 2;
    /// <summary>The height of the scaffold.</summary>
    const float LOWEST_ROOF_AT_WORK = 11;

    readonly BuildingModelLoader m_modelLoader;
    readonly BuildingFlag m_flag;
    readonly BuildingFlames m_flames;
    readonly BuildingScaffold m_scaffold;

    [Authored] public int m_slotId;
    /// <summary>Determines the colours of the flag.</summary>
    [Authored] public UiBuildingType m_templeSide = UiBuildingType.TempleOfWar;
    [Authored] public Vector3 m_flagPos = new(-11, 0, 12);
    [Authored] public Vector3 m_overlayPos, m_idleParticlePos, m_lockedPos;
    /// <summary>Shown only while the slot is empty.</summary>
    [Authored] public SceneObject? m_ruin;
    [Authored] public BuildingFeedbackData? m_buildingFeedbackData;
    [Authored] public TapBoxes? m_tapBoxes;

    internal bool m_initialized;
    double m_burnsUntil;
    UiBuildingType m_type;
    int m_level = 1;
    float m_builtShare = 0.5f;
    bool m_locked, m_isBoosted, m_isConstructionSite, m_isConstructionSiteIdle, m_pendingUpgradeCompletedEffect, m_isIdling, m_isProductive;
    bool m_hasHalo, m_dirty = true;
    SceneObject? m_model, m_idleParticle, m_isProductiveVisualization;
    Mesh? m_wholeMesh;

    public Building()
    {
        m_modelLoader = new(this, OnModelReplaced);
        m_flag = new(this);
        m_flames = new(this);
        m_scaffold = new(this);
    }

    /// <summary>Raised when a new model has replaced the old one.</summary>
    public event Action<Building>? OnModelChanged;

    public int SlotId { get => m_slotId; set => Change(ref m_slotId, value); }
    public UiBuildingType Type { get => m_type; set => Change(ref m_type, value); }
    public int BuildingLevel { get => m_level; set => Change(ref m_level, value); }
    /// <summary>True if the palace level does not allow the building yet.</summary>
    public bool Locked { get => m_locked; set => Change(ref m_locked, value); }
    public bool IsBoosted { get => m_isBoosted; set => Change(ref m_isBoosted, value); }
    public bool ConstructionSite { get => m_isConstructionSite; set => Change(ref m_isConstructionSite, value); }
    /// <summary>Shows the scaffold complete, without the build-up.</summary>
    public bool ConstructionSiteIdle { get => m_isConstructionSiteIdle; set => Change(ref m_isConstructionSiteIdle, value); }
    public bool HasHalo { get => m_hasHalo; set => Change(ref m_hasHalo, value); }
    public bool UpgradeCompleted { get => m_pendingUpgradeCompletedEffect; set => Change(ref m_pendingUpgradeCompletedEffect, value); }
    public Vector3 FlagPos { get => m_flagPos; set => Change(ref m_flagPos, value); }

    /// <summary>The progress of the building work, 0..1. It only changes the walls, so it does not mark the view as dirty.</summary>
    public float BuiltShare
    {
        get => m_builtShare;
        set
        {
            m_builtShare = value;
            if (!m_dirty) UpdateWalls();
        }
    }
    public bool IsIdling
    {
        get => m_isIdling;
        set
        {
            if (m_isIdling == value) return;
            m_isIdling = value;
            if (!m_dirty) EnableIdleParticle();
        }
    }
    public bool IsProductive
    {
        get => m_isProductive;
        set
        {
            if (m_isProductive == value) return;
            m_isProductive = value;
            if (!m_dirty) UpdateIsProductive();
        }
    }

    public AsyncScenode? ModelAsync => m_modelLoader.Current;
    public AsyncScenode? FlagModelAsync => m_flag.Current;
    public AsyncScenode? ConstructionSiteModelAsync => m_scaffold.Current;
    public SceneObject? Flames => m_flames.SceneObject;

    /// <summary>The seconds until the flames go out. `CheckActivateFlames` must be called after a change.</summary>
    internal float BurningTimeLeft { get => (float)(m_burnsUntil - Time.Now); set => m_burnsUntil = Time.Now + value; }
    public bool IsBuilding => m_type != UiBuildingType.Invalid;
    /// <summary>True for buildings that every city has. They have no construction site, and a larger flag.</summary>
    public bool Mandatory { get; private set; }
    internal bool HasSite => m_isConstructionSite && !Mandatory;
    internal bool IsDestroyed { get; private set; }

    public Transform GetTransform() => Transform;
    /// <summary>Anchor points in local space.</summary>
    public Vector3 GetOverlayPosition() =>
        HasSite ? m_overlayPos with { Y = Math.Max(m_overlayPos.Y, LOWEST_ROOF_AT_WORK + ABOVE_ROOF) } : m_overlayPos;
    public Vector3 GetLockedPosition() => m_lockedPos == Vector3.Zero ? m_overlayPos : m_lockedPos;

    /// <summary>Used to hide the flag during a close-up.</summary>
    public void EnableFlag(bool on) => m_flag.Enable(on);

    public void CheckActivateFlames() => ModelAsync?.WhenLoaded(loaded => m_flames.Update(loaded.Asset));

    /// <summary>Makes a loaded object a child of the slot.</summary>
    internal void PlaceHere(SceneObject thing, Vector3 at = default)
    {
        thing.Transform.SetParent(Transform, keepWorld: false);
        thing.Transform.LocalPosition = at;
        thing.Transform.LocalRotation = Quaternion.Identity;
    }

    protected override void OnWake()
    {
        base.OnWake();
        UpdateGfx();
    }

    protected override void OnFrame()
    {
        if (!m_dirty) return;
        UpdateGfx();
        m_dirty = false;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        IsDestroyed = true;
    }

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        m_dirty = true;
    }

    void UpdateGfx()
    {
        m_ruin.SetSafeActive(!IsBuilding);
        UpdateModel();
        m_flag.Update();
        m_scaffold.Update();
        DressModel();
    }

    void UpdateModel()
    {
        var asset = IsBuilding ? GameAssetDatabaseManager.GetBuilding(m_type) : null;
        Mandatory = asset is { Mandatory: true };
        if (m_modelLoader.Load(asset)) SpawnUpgradeCompletedEffect();
    }

    void OnModelReplaced(SceneObject? model)
    {
        m_model = model;
        m_wholeMesh = m_model?.Get<MeshFilter>()?.SharedMesh;
        if (m_model != null) PlaceHere(m_model);
        m_flames.Forget();
        CheckActivateFlames();
        DressModel();
        SpawnUpgradeCompletedEffect();
        OnModelChanged?.Invoke(this);
    }

    /// <summary>Updates what depends on both the model and the building's state. Markers are placed just above the roof.</summary>
    void DressModel()
    {
        if (m_wholeMesh == null) return;
        m_idleParticlePos.Y = m_overlayPos.Y = m_wholeMesh.Bounds.Max.Y + ABOVE_ROOF;
        m_tapBoxes?.Fit(m_wholeMesh, filled: HasSite ? LOWEST_ROOF_AT_WORK : 0);
        m_model.OrNone()?.Get<MeshRenderer>()?.Halo = m_hasHalo ? 1 : 0;
        UpdateWalls();
        UpdateFeedback();
    }

    /// <summary>During building work, the walls reach from the first floor to just below the roof.</summary>
    void UpdateWalls()
    {
        const float lowest = 3, belowRoof = 1.5f;
        if (m_wholeMesh == null || m_model.OrNone()?.Get<MeshFilter>() is not { } look) return;
        int height = (int)MathF.Round(Maths.Lerp(lowest, Math.Max(lowest, m_wholeMesh.Bounds.Max.Y - belowRoof), m_builtShare));
        look.SharedMesh = HasSite ? HalfBuilt.Of(m_wholeMesh, height) : m_wholeMesh;
    }

    /// <summary>Shows whether the building is productive, idle or boosted, except during building work.</summary>
    void UpdateFeedback()
    {
        m_model.OrNone()?.Get<BuildingFeedback>()?.m_life.SetActive(!HasSite);
        EnableBoostedParticle();
        EnableIdleParticle();
        UpdateIsProductive();
    }

    void EnableBoostedParticle()
    {
        var effect = m_model.OrNone()?.GetInChildren<BuildingBoostedEffect>(inactive: true);
        if (m_isBoosted && !m_isConstructionSite) effect?.Play();
        else effect?.Stop();
    }

    void EnableIdleParticle()
    {
        ShowSign(ref m_idleParticle, m_buildingFeedbackData?.GetBuildingIdleFeedbackObject(m_type), m_isIdling);
        m_tapBoxes?.FitSign(m_idleParticle is { ActiveSelf: true } ? m_idleParticlePos : null);
    }

    void UpdateIsProductive() =>
        ShowSign(ref m_isProductiveVisualization, m_buildingFeedbackData?.GetBuildingProductiveFeedbackObject(m_type), m_isProductive);

    /// <summary>Clones the template at the first use.</summary>
    void ShowSign(ref SceneObject? sign, SceneObject? template, bool isWanted)
    {
        if (!isWanted || template == null || m_isConstructionSite)
        {
            sign?.SetActive(false);
            return;
        }
        sign ??= Life.Clone(template, Transform);
        sign.Transform.LocalPosition = m_idleParticlePos;
        sign.SetActive(true);
    }

    /// <summary>If the model has no such effect, it stays pending for the next model.</summary>
    void SpawnUpgradeCompletedEffect()
    {
        if (!m_pendingUpgradeCompletedEffect || m_model.OrNone()?.GetInChildren<BuildingFeedbackUpgradeCompleted>() is not { } effect) return;
        effect.StartEffect();
        m_pendingUpgradeCompletedEffect = false;
    }
}
