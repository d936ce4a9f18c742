/*
 * Binds one guardian to a figure in a scene: Init stores the surroundings, and Update, run by Init
 * and then by each model change signal, reads id, state and evolution and passes them to
 * GuardianAppearance. That class loads the assets and calls back, first Attach for a loaded model,
 * then OnAssembled once the set is complete. Position, rotation and visibility are kept in fields,
 * so they can be set before the figure exists. PostConstruct has to run before the animations are
 * used, and Init before anything that needs the data provider. Destroy ends the subscription and
 * releases the figure, after which Init may be called again.
 */
using System.Collections;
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

/// <summary>Shows one guardian as a figure in a scene, and follows its state and evolution. Each owner gets one of its own.</summary>
public sealed class Guardian3DView : IPostConstruct
{
    /// <summary>
    /// Speed of the filter, then two shares of the way: a move ends at 0.999, and the camera looks
    /// at the figure again above 0.8.
    /// </summary>
    const float MOVE_SPEED = 0.1f, ARRIVED = 0.999f, LOOK_FROM = 0.8f;

    static readonly int s_evolveTrigger = Animator.Hash(GuardianAnimations.EVOLVE), s_idleTrigger = Animator.Hash(GuardianAnimations.IDLE);

    readonly GuardianAppearance m_appearance;
    /// <summary>
    /// Shared by all animated moves of this view, which is why only one of them may run at a time.
    /// </summary>
    readonly LowPassFilter m_interpolator = new(MOVE_SPEED, 0);
    /// <summary>
    /// Kept as a field so that the list is reused each time the particles are looked up.
    /// </summary>
    readonly List<ParticleSystem> m_particleSystems = [];
    ManifestAnimation m_manifestAnimation;
    SacrificeAnimation m_sacrificeAnimation;
    IGuardianDataProvider m_guardianDataProvider;
    CameraLookAt? m_cameraLookAt;
    Camera? m_camera;
    Transform m_spawnParent;
    bool m_initialized, m_keepWorldScale, m_useExtendedCameraTargets;
    int m_renderLayer;
    UiGuardianState m_state;
    Vector3 m_spawnPosition;
    /// <summary>
    /// Used for each assembled figure until SetRotation replaces it.
    /// </summary>
    Quaternion m_spawnRotation = Maths.FromAngles(new(0, GuardianFraming.TURN, 0));
    /// <summary>
    /// Starts as false, so a figure that is assembled before SetActive or a position call stays
    /// hidden.
    /// </summary>
    bool m_showOnSpawn;
    Routine? m_moveAnimation;
    GuardianCameraTargetType m_targetType = GuardianCameraTargetType.Invalid;

    public Guardian3DView() => m_appearance = new(this);

    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public GuardiansModelChangedSignal GuardiansModelChangedSignal { get; set; }

    /// <summary>-1 for a guardian that the player neither has nor holds captive.</summary>
    public long UniqueId { get; set; } = -1;
    public UniqueGuardianStruct UniqueStruct { get; set; } = UniqueGuardianStruct.Null;
    public string GuardianId => UniqueStruct.m_guardianId ?? "";
    public int Owner => UniqueStruct.m_owner;
    public bool Initialized => m_initialized;
    public IAsync<SceneObject>? Asset => m_appearance.Asset;
    /// <summary>True while the guardian appears or burns.</summary>
    public bool InStateTransition => m_sacrificeAnimation.IsRunning || m_manifestAnimation.IsRunning;

    /// <summary>False for statues and burnt guardians.</summary>
    public bool IsAwake => m_state is not (UiGuardianState.NotSummoned or UiGuardianState.Sacrificed);

    /// <summary>
    /// The injected runner must also implement ICoroutineService, or this cast throws.
    /// </summary>
    ICoroutineService Routines => (ICoroutineService)RoutineRunner;
    /// <summary>
    /// Null until the model is loaded and again once its object is destroyed, so callers check it
    /// at each use.
    /// </summary>
    SceneObject? Model => m_appearance.Model;
    /// <summary>
    /// Compares guardian id and owner through UniqueStruct, so the result changes when Init shows
    /// another guardian.
    /// </summary>
    bool IsSelected => SelectionModel.SelectedGuardian.IsSame(UniqueStruct);
    /// <summary>True for captives, and for guardians that were just released.</summary>
    bool RequiresShackles => m_state is UiGuardianState.Captured or UiGuardianState.ToBeSacrificed or UiGuardianState.Released;

    /// <summary>
    /// GuardianAppearance reads this through the view, so Init sets it before the first Update.
    /// </summary>
    internal GuardianGfxManager GfxManager { get; private set; }
    internal bool IsOwn => Owner == PlayerDataProvider.GetId();

    public void PostConstruct()
    {
        // The animations need the injected routine runner, which is not there yet in the
        // constructor.
        m_manifestAnimation = new(Routines);
        m_sacrificeAnimation = new(Routines);
    }

    /// <summary>Shows a guardian, also in place of another one.</summary>
    /// <param name="keepWorldScale">False lets the figure grow and shrink with its parent.</param>
    /// <param name="useExtendedCameraTargets">The camera moves to the place that the model names for the open tab.</param>
    public void Init(string? guardianId, int owner, IGuardianDataProvider dataProvider, Transform parent, bool keepWorldScale, bool useExtendedCameraTargets,
        GuardianGfxManager gfxManager, CameraLookAt? lookAt, int renderLayer, Camera? camera)
    {
        UniqueStruct = new(guardianId, owner);
        (m_guardianDataProvider, GfxManager, m_spawnParent) = (dataProvider, gfxManager, parent);
        (m_keepWorldScale, m_useExtendedCameraTargets, m_renderLayer) = (keepWorldScale, useExtendedCameraTargets, renderLayer);
        (m_cameraLookAt, m_camera) = (lookAt, camera);
        // Runs on every Init, so a second call switches to the new guardian at once.
        Update();
        // On a repeated Init the view is already subscribed, and a second listener would make each
        // signal update it twice.
        if (m_initialized) return;
        m_initialized = true;
        GuardiansModelChangedSignal.AddListener(Update);
    }

    /// <summary>Shows what the guardian is now.</summary>
    public void Update()
    {
        // The id is looked up again each time, because it can change with the model, for instance
        // from -1 when the player obtains the guardian.
        UniqueId = m_guardianDataProvider.GetUniqueId(UniqueStruct);
        // The state must be set before the appearance is updated, since an assembly during that
        // call reads it for shackles and particles.
        m_state = m_guardianDataProvider.GetState(UniqueId);
        m_appearance.Update(m_guardianDataProvider.GetEvolution(UniqueId), m_state);
        // Covers a change of state that keeps the same assets, for instance from captured to
        // released, where no assembly would refresh shackles and camera.
        Asset?.WhenLoaded(PostModelLoadCallback);
        // A figure still loading is skipped here and gets its particles set in OnAssembled.
        if (Model != null) HandleParticles();
    }

    /// <summary>Releases the figure. The view can be initialised again.</summary>
    public void Destroy()
    {
        // A second call does nothing, and neither does one before Init.
        if (!m_initialized) return;
        m_initialized = false;
        GuardiansModelChangedSignal.RemoveListener(Update);
        UniqueStruct = UniqueGuardianStruct.Null;
        // The animations and the move work on the figure, so they end before it is released. A
        // sacrifice callback that runs on Stop can still read Asset.
        m_manifestAnimation.Reset();
        StopMove();
        m_sacrificeAnimation.Stop();
        m_appearance.Release();
    }

    public void SetMaterialFloat(int property, float value) => m_appearance.SetMaterialFloat(property, value);
    public float GetMaterialFloat(int property) => m_appearance.GetMaterialFloat(property);

    public void SetActive(bool active)
    {
        // Remembered for the assembly, which applies it if the figure is not complete yet.
        m_showOnSpawn = active;
        if (m_appearance.IsComplete) Model!.SetActive(active);
    }

    /// <param name="overrideAnimation">True stops a running animated move.</param>
    public void SetPosition(Vector3 position, bool show, bool overrideAnimation)
    {
        (m_spawnPosition, m_showOnSpawn) = (position, show);
        // Otherwise a running move goes on, and its next step overwrites this position.
        if (overrideAnimation) StopMove();
        Place(position, show);
    }

    public void SetPositionAnimated(Vector3 position, bool show)
    {
        (m_spawnPosition, m_showOnSpawn) = (position, show);
        // Two moves at once would both drive m_interpolator and pull the figure to different
        // targets.
        StopMove();
        // Without a model only the stored position counts, and the figure appears there when it is
        // assembled.
        if (Model != null) m_moveAnimation = RoutineRunner.StartCoroutine(AnimateTowards(position, show));
    }

    public void SetRotation(Quaternion rotation)
    {
        m_spawnRotation = rotation;
        Model?.Transform.LocalRotation = rotation;
    }

    /// <summary>Ignored unless this guardian is selected.</summary>
    public void SetAsLookTarget(GuardianCameraTargetType targetType)
    {
        // Stored even if the guardian is not selected, so PostModelLoadCallback can aim at it
        // after a later update.
        m_targetType = targetType;
        AimCamera(targetType);
    }

    /// <summary>Loads what a summoned guardian looks like. <see cref="PlayManifestAnimation"/> shows it.</summary>
    public void Summon(Action<IAsync<SceneObject>?> onPreparationsDone)
    {
        // A summoning in progress is not restarted, and onPreparationsDone of the second call is
        // not kept.
        if (!m_manifestAnimation.IsRunning) m_appearance.Summon(m_manifestAnimation, onPreparationsDone);
    }

    /// <summary>Shows the figure of the next evolution.</summary>
    public void Evolve(Action<IAsync<SceneObject>?> onLoaded) => m_appearance.Evolve(m_guardianDataProvider.GetEvolution(UniqueId) + 1, onLoaded);

    /// <summary>Calls back also if the figure is destroyed before the end.</summary>
    public void Sacrifice(Action<IAsync<SceneObject>?> onSacrificed) => m_sacrificeAnimation.Play(Burn(), () => onSacrificed(Asset));

    public void MarchAndRescue(Action<IAsync<SceneObject>?> done) => done(Asset);
    public void SetFree(Action<IAsync<SceneObject>?> done) => done(Asset);

    public void PlayManifestAnimation() => m_manifestAnimation.PlayWhenLoaded();
    public void FinishManifestAnimationInstant() => m_manifestAnimation.FinishInstant();

    public void TriggerEvolveAnimation()
    {
        if (Model?.GetInChildren<Animator>(inactive: true) is not { } animator) return;
        // An idle trigger that is still set would otherwise fire after this one and cut the evolve
        // animation short.
        animator.ResetTrigger(s_idleTrigger);
        animator.SetTrigger(s_evolveTrigger);
    }

    public void TriggerIdleAnimation()
    {
        if (Model?.GetInChildren<Animator>(inactive: true) is not { } animator) return;
        animator.StopPlayback();
        animator.SetTrigger(s_idleTrigger);
    }

    /// <summary>Makes a loaded model a child of the view's parent.</summary>
    internal void Attach(SceneObject model)
    {
        // With keepWorldScale false, an authored scale of 1.2 under a parent of 0.5 looks like 0.6
        // and follows the parent from then on.
        var scale = model.Transform.LocalScale;
        model.Transform.SetParent(m_spawnParent, m_keepWorldScale);
        (model.Transform.LocalPosition, model.Transform.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        if (!m_keepWorldScale) model.Transform.LocalScale = scale;
    }

    /// <summary>Called when model, material and animator controller have been put together.</summary>
    internal void OnAssembled(SceneObject model)
    {
        // Also runs when only the material or controller was replaced, so the figure then returns
        // to m_spawnPosition as well.
        SetLayer(model);
        model.Transform.LocalPosition = m_spawnPosition;
        model.Transform.LocalRotation = m_spawnRotation;
        m_manifestAnimation.Reset();
        // Shown only now, when layer, place and material are right, so no half-built figure is
        // visible.
        model.SetActive(m_showOnSpawn);
        HandleShackles();
        HandleParticles();
        // Aims with Invalid but leaves m_targetType alone, so the requested target is used again
        // in PostModelLoadCallback.
        AimCamera(GuardianCameraTargetType.Invalid);
    }

    /// <summary>Updates what depends on the guardian's state, but needs no new asset.</summary>
    void PostModelLoadCallback(IAsync<SceneObject> figure)
    {
        // Each Update registers this callback, and the figure it waited for may have been replaced
        // since.
        if (figure != Asset) return;
        HandleShackles();
        SetAsLookTarget(m_targetType);
    }

    void HandleShackles()
    {
        if (Model == null) return;
        if (RequiresShackles) GfxManager.SpawnShacklesIfNotPresent(Asset!);
        else GfxManager.RemoveShacklesIfPresent(Asset);
    }

    /// <summary>Guardians that are not summoned or were sacrificed have no particles.</summary>
    void HandleParticles()
    {
        m_particleSystems.Clear();
        // Needs a loaded model, which both callers ensure. Inactive objects are included, or
        // particles switched off once would not be found again.
        Model!.GetAllInChildren(m_particleSystems, inactive: true);
        foreach (var particles in m_particleSystems) particles.SceneObject.SetActive(IsAwake);
    }

    void SetLayer(SceneObject part)
    {
        part.Layer = m_renderLayer;
        // Reaches only the children that exist now, which is why Burn calls this again for its
        // effect.
        for (int i = 0; i < part.Transform.ChildCount; i++) SetLayer(part.Transform.Child(i).SceneObject);
    }

    void AimCamera(GuardianCameraTargetType targetType)
    {
        // Without a camera, a selection or a target in the model, the camera stays as it is.
        if (m_cameraLookAt == null || !IsSelected || Model?.GetInChildren<GuardianCameraTarget>(inactive: true) is not { } target) return;
        if (m_useExtendedCameraTargets) target.Apply(m_cameraLookAt, (int)targetType, m_camera);
        else target.Apply(m_cameraLookAt);
    }

    /// <summary>Moves the figure smoothly. The camera looks at it again on the last part of the way.</summary>
    IEnumerator AnimateTowards(Vector3 target, bool show)
    {
        var start = Model!.Transform.LocalPosition;
        m_interpolator.Set(0);
        m_interpolator.TargetValue = 1;
        // Model is read anew at each step, so the move ends when the figure is gone.
        while (m_interpolator.CurrentValue < ARRIVED && Model != null)
        {
            float way = m_interpolator.Process();
            // At a share of 0.5 the camera does not follow, at 0.81 it does.
            m_cameraLookAt?.Enabled = way > LOOK_FROM;
            Place(Vector3.Lerp(start, target, way), show: true);
            yield return null;
        }
        // The figure stays visible on its way, even for a move that ends hidden.
        if (!show) Model?.SetActive(false);
        m_moveAnimation = null;
    }

    void Place(Vector3 position, bool show)
    {
        if (Model is not { } model) return;
        model.Transform.LocalPosition = position;
        // An incomplete figure is not shown here. OnAssembled does that later from m_showOnSpawn.
        model.SetActive(show && m_appearance.IsComplete);
    }

    void StopMove()
    {
        if (m_moveAnimation != null) Routines.StopCoroutine(m_moveAnimation);
        m_moveAnimation = null;
    }

    IEnumerator Burn()
    {
        // With no figure to burn, the sequence ends at its first step without an effect.
        if (Model is not { } model || m_appearance.Renderer is not { } renderer) yield break;
        var effect = GfxManager.GetSacrificeEffect();
        effect.Transform.SetParent(model.Transform, keepWorld: false);
        SetLayer(effect.SceneObject);
        effect.m_skinnedMesh = renderer;
        // Burning is stepped by hand, so it stops as soon as the effect is gone or the figure has
        // been released or replaced.
        for (var burning = effect.Burn(); effect.Exists() && m_appearance.Renderer != null && burning.MoveNext();) yield return null;
        Life.Destroy(effect.OrNone()?.SceneObject);
    }
}
