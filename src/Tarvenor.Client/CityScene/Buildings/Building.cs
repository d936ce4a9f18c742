using Tarvenor.CityScene.Feedback;
using Tarvenor.Core;

namespace Tarvenor.CityScene.Buildings;

/// A building slot of the city and the building on it. The view does not read game data: its mediator sets the properties,
/// and changes are shown in the next frame.
public sealed partial class Building : CityPointOfInterest
{
    [Authored] public int m_slotId;
    /// Determines the colours of the flag.
    [Authored] public UiBuildingType m_templeSide = UiBuildingType.TempleOfWar;
    [Authored] public Vector3 m_flagPos = new(-11, 0, 12);
    [Authored] public Vector3 m_overlayPos, m_idleParticlePos, m_lockedPos;
    /// Shown only while the slot is empty.
    [Authored] public SceneObject? m_ruin;
    [Authored] public BuildingFeedbackData? m_buildingFeedbackData;
    [Authored] public TapBoxes? m_tapBoxes;

    internal bool m_initialized;
    UiBuildingType m_type;
    int m_level = 1;
    float m_builtShare = 0.5f;
    bool m_locked, m_isBoosted, m_isConstructionSite, m_isConstructionSiteIdle, m_pendingUpgradeCompletedEffect, m_isIdling, m_isProductive;
    bool m_hasHalo, m_dirty = true, m_destroyed;

    /// Raised when a new model has replaced the old one.
    public event Action<Building>? OnModelChanged;

    public int SlotId { get => m_slotId; set => Change(ref m_slotId, value); }
    public UiBuildingType Type { get => m_type; set => Change(ref m_type, value); }
    public int BuildingLevel { get => m_level; set => Change(ref m_level, value); }
    /// True if the palace level does not allow the building yet.
    public bool Locked { get => m_locked; set => Change(ref m_locked, value); }
    public bool IsBoosted { get => m_isBoosted; set => Change(ref m_isBoosted, value); }
    public bool ConstructionSite { get => m_isConstructionSite; set => Change(ref m_isConstructionSite, value); }
    /// Shows the scaffold complete, without the build-up.
    public bool ConstructionSiteIdle { get => m_isConstructionSiteIdle; set => Change(ref m_isConstructionSiteIdle, value); }
    public bool HasHalo { get => m_hasHalo; set => Change(ref m_hasHalo, value); }
    public bool UpgradeCompleted { get => m_pendingUpgradeCompletedEffect; set => Change(ref m_pendingUpgradeCompletedEffect, value); }
    public Vector3 FlagPos { get => m_flagPos; set => Change(ref m_flagPos, value); }

    /// The progress of the building work, 0..1. It only changes the walls, so it does not mark the view as dirty.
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

    public bool IsBuilding => m_type != UiBuildingType.Invalid;
    /// True for buildings that every city has. They have no construction site, and a larger flag.
    public bool Mandatory { get; private set; }
    bool HasSite => m_isConstructionSite && !Mandatory;

    public Transform GetTransform() => Transform;
    /// Anchor points in local space.
    public Vector3 GetOverlayPosition() =>
        HasSite ? m_overlayPos with { Y = Math.Max(m_overlayPos.Y, LOWEST_ROOF_AT_WORK + ABOVE_ROOF) } : m_overlayPos;
    public Vector3 GetLockedPosition() => m_lockedPos == Vector3.Zero ? m_overlayPos : m_lockedPos;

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
        m_destroyed = true;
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
        UpdateFlag();
        UpdateConstructionSite();
        DressModel();
    }

    /// Makes a loaded object a child of the slot.
    void PlaceHere(SceneObject thing, Vector3 at = default)
    {
        thing.Transform.SetParent(Transform, keepWorld: false);
        thing.Transform.LocalPosition = at;
        thing.Transform.LocalRotation = Quaternion.Identity;
    }
}
