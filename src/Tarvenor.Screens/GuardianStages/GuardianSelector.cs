/*
 * Shows either the captives in the cage or the player's guardians in the temple, depending on the
 * selected building. Enabling picks the stage and points the texture at its camera; each content
 * update then rebuilds the list, settles the selection and loads or drops the figures. The
 * selection lives in the shared SelectionModel, so buttons and swipes only write to it and ask for
 * an update. Disabling empties the list and destroys the figures.
 */
using Tarvenor.CityScene.Guardians;
using Tarvenor.CityScene.Pictures;
using Tarvenor.CityScene.Stages;
using Tarvenor.Frame.Options;
using Tarvenor.Model.Guardians;
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Data.Definitions;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Swipes;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>A row of guardians that the player can drag: the captives in the cage, or the player's own guardians in the temple.
/// The figures of the selected guardian and its two neighbours are loaded at the same time.</summary>
public sealed partial class GuardianSelector : UiServerDrivenView
{
    /// <summary>
    /// The row in ring order, refilled on each update; the neighbours are found by index in it.
    /// </summary>
    readonly List<UniqueGuardianStruct> m_guardians = [];
    /// <summary>
    /// The cage or the palace, chosen on enabling. Dragging, loading and dropping figures all rely
    /// on it.
    /// </summary>
    GuardianStage m_stage;
    Guardian3DView? m_selectedGuardian, m_leftGuardian, m_rightGuardian;

    [Inject] public Binder InjectionBinder { get; set; }
    [Inject] public GuardianGfxManager GuardianGfxManager { get; set; }
    [Inject] public IStartupDataProvider StartupDataProvider { get; set; }

    [Authored] public GuardianStage m_palace, m_cage;
    [Authored] public SceneRenderTextureControllerDynamic m_textureController;
    [Authored] public SwipeController m_softSwipeArea;
    [Authored] public UiButton m_goLeftButton, m_goRightButton, m_infoButton;
    [Authored] public UiDialog m_dialog;
    /// <summary>Null in the cage, because only the temple celebrates new levels.</summary>
    [Authored] public GuardianEvolutionCutsceneDirector? m_cutsceneDirector;
    [Authored] public UiGuardianEvolutionAnimationController? m_uiAnimationController;
    /// <summary>Shown while the cage is empty, and while it has captives.</summary>
    [Authored] public SceneObject m_emptyInfo, m_captiveInfo;

    /// <summary>
    /// While this is true, OnDrag and FinishSwipe leave the selection and the figures' drag offset
    /// alone. A missing director or controller counts as not playing.
    /// </summary>
    public bool IsGuardianAnimatorPlaying => m_cutsceneDirector is { IsPlaying: true } || m_uiAnimationController is { IsRunning: true };

    static IGuardianDataProvider Guardians => Data.GuardianDataProvider;

    static bool IsCageMode => SelectionModel.BuildingType == UiBuildingType.Cage;

    /// <summary>
    /// The order matters: the list is needed to settle the selection, the selection to load the
    /// figures, and the level-up check reads the figure that was loaded last.
    /// </summary>
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        SyncGuardians();
        bool isCage = IsCageMode;
        m_infoButton.SceneObject.SetActive(!isCage);
        m_emptyInfo.SetActive(isCage && m_guardians.Count == 0);
        m_captiveInfo.SetActive(m_guardians.Count > 0);
        var selected = GetSelectedGuardian();
        // An empty selection means an empty row. Otherwise figures are only exchanged if the
        // selected one differs, so ordinary data updates leave them standing. Without a figure the
        // comparison is also unequal, which covers the first load.
        if (selected.IsNull) DropAll();
        else if (m_selectedGuardian?.UniqueStruct != selected) UpdateAssets(selected);
        CheckForLevelUpAnimation();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The neighbour is looked up at the moment of the click, because it changes with each
        // selection.
        m_goLeftButton.SetClickCallback(_ => FinishSwipe(GetLeftNeighbor()));
        m_goRightButton.SetClickCallback(_ => FinishSwipe(GetRightNeighbor()));
        m_infoButton.SetClickCallback(OnInfoClicked);
        // Swiping left pulls the row to the left, so the guardian on the right comes to the
        // middle.
        m_softSwipeArea.m_onSwipeLeft = () => FinishSwipe(GetRightNeighbor());
        m_softSwipeArea.m_onSwipeRight = () => FinishSwipe(GetLeftNeighbor());
        m_softSwipeArea.m_onDragEnd = OnDragEnd;
        m_softSwipeArea.m_onDragLeft = (start, pointer) => OnDrag(start, pointer.Position, toLeft: true);
        m_softSwipeArea.m_onDragRight = (start, pointer) => OnDrag(start, pointer.Position, toLeft: false);
        UpdateEventType(UiLogicEventType.GuardianData | UiLogicEventType.CityResources);
    }

    protected override void OnEnabled()
    {
        // Must run before the base class enables the view, so that m_stage and the neighbour
        // positions are ready for anything that follows.
        SetOwnOrEnemyGuardians();
        base.OnEnabled();
    }

    protected override void OnDisabled()
    {
        m_guardians.Clear();
        // Also clears the selected figure in the SelectionModel, which outlives this view's row.
        DropAll();
        base.OnDisabled();
    }

    void SetOwnOrEnemyGuardians()
    {
        bool isCage = IsCageMode;
        // Only one of the two stages is active at a time.
        m_stage = isCage ? m_cage : m_palace;
        m_cage.Root.SetActive(isCage);
        m_palace.Root.SetActive(!isCage);
        m_textureController.m_renderTargetSizePercent = TvQualitySettings.CurrentSetting.m_cutSceneRenderTargetPercent;
        // The camera is set up before its target is shared on the next line, so the cutscene gets
        // the target that the picture uses.
        m_textureController.Setup(m_stage.Camera);
        m_cutsceneDirector?.ShareTarget(m_stage.Camera.Target);
        (m_leftNeighborPosition, m_rightNeighborPosition) = Guardian3dSceneSelector.GetNeighborPositions(m_stage.Camera, m_stage.Slot);
        if (isCage)
        {
            // A guardian of the player's own can't be among the captives. With the selection
            // emptied, GetSelectedGuardian takes the first captive.
            if (SelectionModel.SelectedGuardian.m_owner == Data.PlayerDataProvider.GetId()) SelectionModel.SelectedGuardian = UniqueGuardianStruct.Null;
            m_dialog.SetTopBarResourceType(UiResourceType.Daggers);
        }
        else
        {
            m_dialog.SetTopBarTitle("base.guardians.Guardians", localize: true);
            m_dialog.ClearTopBarCustomResources();
        }
    }

    void SyncGuardians()
    {
        m_guardians.Clear();
        int me = Data.PlayerDataProvider.GetId();
        // Captives come with their own owners, while the player's row is built from the startup
        // data with the player's id. It therefore lists all kinds, whether or not the player has
        // them.
        var row = IsCageMode ? Guardians.GetAllEnemyGuardians() : StartupDataProvider.GetGuardianIds().Select(id => new UniqueGuardianStruct(id, me));
        // Guardians without an entry in the asset database are left out, since no figure could be
        // loaded for them.
        m_guardians.AddRange(row.Where(guardian => GameAssetDatabaseManager.GetGuardian(guardian.m_guardianId!) != null));
        // With a single guardian there is nowhere to go, which matches Neighbor returning Null.
        m_goLeftButton.SceneObject.SetActive(m_guardians.Count > 1);
        m_goRightButton.SceneObject.SetActive(m_guardians.Count > 1);
    }

    /// <summary>Returns the first guardian of the row if none is selected or the selected one no longer exists.</summary>
    UniqueGuardianStruct GetSelectedGuardian()
    {
        // The test compares guardian and owner together, so a guardian of the same kind from the
        // other row does not count as present.
        if (!m_guardians.Contains(SelectionModel.SelectedGuardian))
            SelectionModel.SelectedGuardian = m_guardians.Count > 0 ? m_guardians[0] : UniqueGuardianStruct.Null;
        return SelectionModel.SelectedGuardian;
    }

    bool OnInfoClicked(UiButton button)
    {
        string id = SelectionModel.SelectedGuardian.m_guardianId ?? "";
        ToolTip?.Open(UiTextTools.GetGuardianNameLocaKey(id), UiTextTools.GetGuardianDescriptionLocaKey(id), null, null, localize: true);
        return true;
    }
}
