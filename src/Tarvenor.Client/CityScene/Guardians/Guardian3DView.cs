using Tarvenor.CityScene.Cameras;
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Model.Guardians;
using Tarvenor.Services;
using Tarvenor.Services.Assets.Properties;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Figures;

namespace Tarvenor.CityScene.Guardians;

/// Shows one guardian as a figure in a scene, and follows its state and evolution. Each owner gets one of its own.
public sealed partial class Guardian3DView : IPostConstruct
{
    static readonly int s_evolveTrigger = Animator.Hash(GuardianAnimations.EVOLVE), s_idleTrigger = Animator.Hash(GuardianAnimations.IDLE);

    ManifestAnimation m_manifestAnimation;
    IGuardianDataProvider m_guardianDataProvider;
    GuardianGfxManager m_gfxManager;
    CameraLookAt? m_cameraLookAt;
    Camera? m_camera;
    Transform m_spawnParent;
    bool m_initialized, m_keepWorldScale, m_useExtendedCameraTargets;
    int m_renderLayer;
    UiGuardianState m_state;

    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public GuardiansModelChangedSignal GuardiansModelChangedSignal { get; set; }

    /// -1 for a guardian that the player neither has nor holds captive.
    public long UniqueId { get; set; } = -1;
    public UniqueGuardianStruct UniqueStruct { get; set; } = UniqueGuardianStruct.Null;
    public string GuardianId => UniqueStruct.m_guardianId ?? "";
    public int Owner => UniqueStruct.m_owner;
    public bool Initialized => m_initialized;
    public IAsync<SceneObject>? Asset => m_asset;
    /// True while the guardian appears or burns.
    public bool InStateTransition => m_sacrificeCoroutine != null || m_manifestAnimation.IsRunning;

    /// False for statues and burnt guardians.
    public bool IsAwake => m_state is not (UiGuardianState.NotSummoned or UiGuardianState.Sacrificed);

    ICoroutineService Routines => (ICoroutineService)RoutineRunner;
    SceneObject? Model => m_asset is { IsLoaded: true } loaded ? loaded.Asset.OrNone() : null;
    bool IsSelected => SelectionModel.SelectedGuardian.IsSame(UniqueStruct);

    public void PostConstruct() => m_manifestAnimation = new(Routines);

    /// Shows a guardian, also in place of another one.
    /// <param name="keepWorldScale">False lets the figure grow and shrink with its parent.</param>
    /// <param name="useExtendedCameraTargets">The camera moves to the place that the model names for the open tab.</param>
    public void Init(string? guardianId, int owner, IGuardianDataProvider dataProvider, Transform parent, bool keepWorldScale, bool useExtendedCameraTargets,
        GuardianGfxManager gfxManager, CameraLookAt? lookAt, int renderLayer, Camera? camera)
    {
        UniqueStruct = new(guardianId, owner);
        (m_guardianDataProvider, m_gfxManager, m_spawnParent) = (dataProvider, gfxManager, parent);
        (m_keepWorldScale, m_useExtendedCameraTargets, m_renderLayer) = (keepWorldScale, useExtendedCameraTargets, renderLayer);
        (m_cameraLookAt, m_camera) = (lookAt, camera);
        Update();
        if (m_initialized) return;
        m_initialized = true;
        GuardiansModelChangedSignal.AddListener(Update);
    }

    /// Chooses model, material and animations for what the guardian is now. What stays the same is not loaded again.
    public void Update()
    {
        UniqueId = m_guardianDataProvider.GetUniqueId(UniqueStruct);
        m_state = m_guardianDataProvider.GetState(UniqueId);
        Take(UpdateAsset(m_guardianDataProvider.GetEvolution(UniqueId)));
        Take(UpdateMaterial(m_state), ref m_material, ref m_pendingMaterial, ApplySpawnParameters);
        Take(UpdateContoller(m_state), ref m_animatorController, ref m_pendingAnimatorController, ApplySpawnParameters);
        m_asset?.WhenLoaded(PostModelLoadCallback);
        if (Model != null) HandleParticles();
    }

    /// Releases the figure. The view can be initialised again.
    public void Destroy()
    {
        if (!m_initialized) return;
        m_initialized = false;
        GuardiansModelChangedSignal.RemoveListener(Update);
        UniqueStruct = UniqueGuardianStruct.Null;
        m_manifestAnimation.Reset();
        StopMove();
        EndSacrifice();
        m_renderer.OrNone()?.DropOwnMaterial();
        m_renderer = null;
        if (m_pendingAsset != m_asset) m_gfxManager.ReleaseGuardian(ref m_pendingAsset);
        m_pendingAsset = null;
        m_gfxManager.ReleaseGuardian(ref m_asset);
    }

    public void SetMaterialFloat(int property, float value)
    {
        if (m_renderer.OrNone()?.Material is { } material) material.Set(property, value);
        else m_pendingMaterialProperties[property] = value;
    }

    /// 0 while there is no material, or for a property that it lacks.
    public float GetMaterialFloat(int property) =>
        (m_renderer.OrNone()?.SharedMaterial ?? m_material?.Asset.OrNone()) is { } material && material.Has(property) ? material.GetFloat(property) : 0;
}
