/*
 * Keeps the guardian stage in step with the selection, the open tab and the cutscene. Enabling
 * builds the guardian list, and a swipe or SetGuardian then ends in UpdateGuardianView, which
 * loads or reuses a figure, points the camera at it and starts the slide. Two figures at most are
 * held, the selected one and the one before it, and both are destroyed on disabling. Tab changes
 * move the camera at once, except from the start of a cutscene until EndGuardianCutscene is
 * called.
 */
using Tarvenor.CityScene.Cameras;
using Tarvenor.CityScene.Guardians;
using Tarvenor.CityScene.Pictures;
using Tarvenor.CityScene.Stages;
using Tarvenor.Frame.Options;
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Model.Guardians;
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Data.Definitions;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Swipes;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>The stage of the guardian dialog: shows the selected guardian, and slides the next one in when the player swipes or selects another.
/// It shows all kinds of guardians, including those that are not summoned. Captives are shown in the cage.</summary>
public sealed partial class Guardian3dSceneSelector : UiView
{
    /// <summary>
    /// The tab handler reads this by index, which throws for a missing key, so a new tab needs an
    /// entry here.
    /// </summary>
    static readonly Dictionary<UiGuardianTabType, GuardianCameraTargetType> s_tabToCameraDict = new()
    {
        [UiGuardianTabType.Invalid] = GuardianCameraTargetType.Invalid,
        [UiGuardianTabType.Info] = GuardianCameraTargetType.GuardianInfo,
        [UiGuardianTabType.Skills] = GuardianCameraTargetType.GuardianSkills,
        [UiGuardianTabType.Equipment] = GuardianCameraTargetType.GuardianEquipment,
    };

    /// <summary>
    /// Filled only while the view is enabled. Its order defines the neighbors for swiping and the
    /// direction of the slides.
    /// </summary>
    readonly List<UniqueGuardianStruct> m_guardians = [];
    /// <summary>
    /// This class owns both figures and destroys them through Drop. The selection model and the
    /// glow are only given references.
    /// </summary>
    Guardian3DView? m_selectedGuardianView, m_previouslySelectedGuardianView;
    /// <summary>
    /// The target of the tab selected last. It is also updated during a cutscene, so that the
    /// camera can return to the right place afterwards.
    /// </summary>
    GuardianCameraTargetType m_guardianCameraTargetType = GuardianCameraTargetType.GuardianInfo;
    /// <summary>
    /// m_inGuardianCutscene outlasts the director's IsPlaying: the signal for the end does not
    /// clear it, only EndGuardianCutscene and disabling do.
    /// </summary>
    bool m_isSwiping, m_inGuardianCutscene;

    [Authored] public CameraLookAt m_cameraLookAt;
    [Authored] public Camera m_camera;
    [Authored] public SwipeController m_softSwipeArea;
    [Authored] public Transform m_guardianModelSlot;
    [Authored] public StageGlow m_glow;
    [Authored] public GuardianEvolutionCutsceneDirector m_cutsceneDirector;
    [Authored] public UiGuardianEvolutionAnimationController m_evolutionAnimationController;
    [Authored] public SceneRenderTextureControllerDynamic m_renderTextureController;

    [Inject] public Binder InjectionBinder { get; set; }
    [Inject] public GuardianGfxManager GuardianGfxManager { get; set; }
    [Inject] public IStartupDataProvider StartupDataProvider { get; set; }
    [Inject] public GuardianGearBreakAnimationsSignal GuardianGearBreakAnimationsSignal { get; set; }
    [Inject] public UiGuardianTabSelectedSignal GuardianTabSelectedSignal { get; set; }
    [Inject] public UiGuardianCutsceneSignal GuardianCutsceneSignal { get; set; }

    /// <summary>
    /// While this is true, FinishSwipe refuses a new target, whether it comes from a swipe or from
    /// SetGuardian.
    /// </summary>
    public bool IsGuardianAnimatorPlaying => m_cutsceneDirector.IsPlaying || m_evolutionAnimationController.IsPlaying;

    /// <summary>Ignores kinds that the game does not have.</summary>
    public void SetGuardian(string guardianId)
    {
        int index = m_guardians.FindIndex(guardian => guardian.m_guardianId == guardianId);
        // m_isSwiping is not set here, so the slide follows the list order: going from the last
        // guardian to the first slides backward.
        if (index >= 0) FinishSwipe(m_guardians[index]);
    }

    /// <summary>Returns the camera from the cutscene to the open tab.</summary>
    public void EndGuardianCutscene()
    {
        m_inGuardianCutscene = false;
        m_selectedGuardianView?.SetAsLookTarget(m_guardianCameraTargetType);
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_renderTextureController.Setup(m_camera);
        // The target is read after Setup has received the camera, and the cut cameras then render
        // into the same texture as the stage.
        m_cutsceneDirector.ShareTarget(m_camera.Target);
        m_softSwipeArea.m_onSwipeLeft = OnSwipeLeft;
        m_softSwipeArea.m_onSwipeRight = OnSwipeRight;
        m_slideOutRunner.CompletionCallback = OnTweenCompleted;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        CreateGuardianStructs();
        // Has to run before a figure is spawned, because SpawnGuardian parks it at the right
        // neighbor position.
        CalculateGuardianSlotPositions();
        m_renderTextureController.m_renderTargetSizePercent = TvQualitySettings.CurrentSetting.m_cutSceneRenderTargetPercent;
        m_renderTextureController.m_antialiasing = TvQualitySettings.CurrentSetting.m_antialiasing;
        GuardianTabSelectedSignal.AddListener(OnUiGuardianTabSelectedSignal);
        GuardianCutsceneSignal.AddListener(OnGuardianCutsceneSignal);
    }

    protected override void OnDisabled()
    {
        GuardianTabSelectedSignal.RemoveListener(OnUiGuardianTabSelectedSignal);
        GuardianCutsceneSignal.RemoveListener(OnGuardianCutsceneSignal);
        // Stop the slides before dropping the views, since their callbacks move those views.
        // SelectionModel.SelectedGuardian is not reset, so the choice outlives the closed stage.
        StopSlides();
        m_guardians.Clear();
        m_inGuardianCutscene = false;
        Drop(ref m_selectedGuardianView);
        Drop(ref m_previouslySelectedGuardianView);
        m_glow.Guardian = null;
        SelectionModel.SelectedGuardianView = null;
        base.OnDisabled();
    }

    void CreateGuardianStructs()
    {
        m_guardians.Clear();
        int owner = Data.PlayerDataProvider.GetId();
        // Ids without an entry in the asset database are left out, so swiping cannot reach a
        // guardian that has no asset to show.
        foreach (string id in StartupDataProvider.GetGuardianIds())
            if (GameAssetDatabaseManager.GetGuardian(id) != null) m_guardians.Add(new(id, owner));
    }

    void UpdateGuardianView()
    {
        var selected = GetSelectedGuardian();
        if (selected.IsNull) Drop(ref m_selectedGuardianView);
        // If the figure on stage already is the selected guardian, nothing is loaded and no slide
        // starts. Without a figure the comparison is false and the update goes on.
        if (selected.IsNull || m_selectedGuardianView?.UniqueStruct == selected) return;
        UpdateAssets(selected);
        SelectionModel.SelectedGuardianView = m_glow.Guardian = m_selectedGuardianView;
    }

    /// <summary>Returns the first guardian if none is selected.</summary>
    UniqueGuardianStruct GetSelectedGuardian()
    {
        // With an empty list the selection stays Null, and UpdateGuardianView then removes the
        // figure.
        if (SelectionModel.SelectedGuardian.IsNull && m_guardians.Count > 0) SelectionModel.SelectedGuardian = m_guardians[0];
        return SelectionModel.SelectedGuardian;
    }

    /// <summary>Keeps the previous guardian's figure loaded, because players compare two guardians by switching to and fro.</summary>
    void UpdateAssets(UniqueGuardianStruct selected)
    {
        // Example: with A on stage, choosing B spawns B and keeps A. Going back to A only swaps
        // the two fields. Choosing C next destroys B, keeps A and spawns C.
        if (m_previouslySelectedGuardianView?.UniqueStruct == selected)
        {
            (m_selectedGuardianView, m_previouslySelectedGuardianView) = (m_previouslySelectedGuardianView, m_selectedGuardianView);
        }
        else
        {
            Drop(ref m_previouslySelectedGuardianView);
            m_previouslySelectedGuardianView = m_selectedGuardianView;
            m_selectedGuardianView = SpawnGuardian(selected);
        }
        m_selectedGuardianView!.SetAsLookTarget(m_guardianCameraTargetType);
        OnDragEnd();
    }

    Guardian3DView SpawnGuardian(UniqueGuardianStruct guardian)
    {
        var view = InjectionBinder.Get<Guardian3DView>();
        view.Init(guardian.m_guardianId, guardian.m_owner, Data.GuardianDataProvider, m_guardianModelSlot, keepWorldScale: false,
            useExtendedCameraTargets: Data.FeatureFlagDataProvider.IsCraftingEnabled(), GuardianGfxManager, m_cameraLookAt, Layers.GuardianView, m_camera);
        // Parked out of sight and hidden, so that the new figure does not flash up on the stage
        // before the first step of its slide shows it.
        view.SetPosition(m_rightNeighborPosition, show: false, overrideAnimation: true);
        return view;
    }

    void OnUiGuardianTabSelectedSignal(UiGuardianTabType tab, bool selected)
    {
        // The signal also reports tabs that are being left. Those must not change the camera
        // target.
        if (!selected) return;
        m_guardianCameraTargetType = s_tabToCameraDict[tab];
        if (!m_inGuardianCutscene) m_selectedGuardianView?.SetAsLookTarget(m_guardianCameraTargetType);
    }

    /// <summary>The end of the cutscene does not move the camera yet: the celebration goes on.</summary>
    void OnGuardianCutsceneSignal(bool started)
    {
        if (!started) return;
        m_inGuardianCutscene = true;
        m_selectedGuardianView?.SetAsLookTarget(GuardianCameraTargetType.GuardianCutscene);
    }

    /// <summary>
    /// Takes the field by reference and sets it to null, so later calls with ?. skip the destroyed
    /// figure. An empty field is accepted.
    /// </summary>
    static void Drop(ref Guardian3DView? view)
    {
        view?.Destroy();
        view = null;
    }
}
