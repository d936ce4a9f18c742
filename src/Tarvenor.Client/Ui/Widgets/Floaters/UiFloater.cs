/*
 * Decides whether a floating button is visible, and passes its clicks on. Signals report changes
 * of the situation; their handlers store a flag where needed and call UpdateVisibility, which
 * applies ShouldBeActive to the object. Subclasses add their own condition through IsEnabled and
 * their own action through OnClick. Listeners live from PostConstruct to PreDestruct, but the
 * click callback is set just while the object is enabled.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Widgets.Floaters;

/// <summary>A small button over the city or the map. Dialogs, selections and the tutorial can hide it.</summary>
public class UiFloater : UiServerDrivenView
{
    /// <summary>
    /// The slot id in BuildingSelected that stands for no building.
    /// </summary>
    const int NO_SLOT = -1;

    [Inject] public UiSceneRenderingChanged SceneRenderingChangedSignal { get; set; }
    [Inject] public UiBuildingSelectedSignal BuildingSelected { get; set; }
    [Inject] public UiPointOfInterestDeselectedSignal PointOfInterestDeselected { get; set; }
    [Inject] public UiOpenedDialogChangedSignal OpenedDialogChanged { get; set; }
    [Inject] public TutorialStepActiveSignal TutorialStepActive { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitched { get; set; }
    [Inject] public ApplicationModel Application { get; set; }
    [Inject] public WmTeleportButtonVisibilityChangedSignal TeleportButtonVisibilityChangedSignal { get; set; }
    [Inject] public WmUnselectEntitySignal WmUnselectEntitySignal { get; set; }
    [Inject] public WmAllianceBuildingModeActiveStateChanged BuildModeChanged { get; set; }

    [Authored] public UiButton? m_button;
    /// <summary>One short word, or a time.</summary>
    [Authored] public Text? m_caption;
    /// <summary>The situations in which it may be visible.</summary>
    [Authored] public bool m_activeInCity = true, m_activeOnWorldmap = true, m_showWhenDialogOpen = true;
    [Authored] public bool m_showWhenBuildingIsSelected, m_showDuringTutorial, m_showWhenTeleportButtonVisible;
    /// <summary>A click also deselects the selected map entity.</summary>
    [Authored] public bool m_unselectPotentialSelectionOnWorldmap;

    /// <summary>
    /// The last values reported by the signals. They are kept because ShouldBeActive combines them
    /// all, whichever one has just changed.
    /// </summary>
    bool m_tutorialStepActive, m_buildingSelected, m_teleportButtonVisible, m_isInBuildMode;
    /// <summary>
    /// Starts as true so that the floater can appear before the first rendering signal arrives.
    /// </summary>
    bool m_sceneRenderingEnabled = true;

    /// <summary>
    /// All conditions must hold, and each setting lifts just its own obstacle. With
    /// m_showWhenBuildingIsSelected false, a selected building or the build mode hides the floater
    /// even if the rest would allow it. A missing DialogManager counts as no open dialog, and a
    /// player who is neither in the city nor on the map passes both place checks.
    /// </summary>
    public virtual bool ShouldBeActive =>
        m_sceneRenderingEnabled
        && (m_showDuringTutorial || !m_tutorialStepActive)
        && (m_showWhenBuildingIsSelected || !(m_buildingSelected || m_isInBuildMode))
        && (m_showWhenDialogOpen || DialogManager is not { HasOpenDialogs: true })
        && (m_activeInCity || !Application.InsideCity)
        && (m_activeOnWorldmap || !Application.OnMap)
        && (m_showWhenTeleportButtonVisible || !m_teleportButtonVisible)
        && IsEnabled();

    /// <summary>Overrides return false while there is nothing to show.</summary>
    public virtual bool IsEnabled() => true;

    public void UpdateVisibility() => SetActive(ShouldBeActive);

    /// <summary>Shows the floater whatever the other conditions.</summary>
    public void ForceEnable()
    {
        // Must be cleared before the object is switched on, because OnEnabled checks
        // ShouldBeActive again and would still count the tutorial step.
        m_tutorialStepActive = false;
        SceneObject.SetActive(true);
    }

    public virtual void SetActive(bool active)
    {
        // Compares the object's own state, not that in the hierarchy, so a hidden parent does not
        // cause repeated calls.
        if (SceneObject.ActiveSelf != active) SceneObject.SetActive(active);
    }

    /// <summary>
    /// Returns false because nothing was opened; UiOpenDialogFloater returns the result of opening
    /// its dialog instead.
    /// </summary>
    public virtual bool OnClick(UiButton button)
    {
        if (m_unselectPotentialSelectionOnWorldmap) WmUnselectEntitySignal.Dispatch();
        return false;
    }

    /// <summary>Listens while the object is inactive, too, because it would otherwise never be shown again.</summary>
    public override void PostConstruct()
    {
        base.PostConstruct();
        SceneRenderingChangedSignal.AddListener(OnSceneRenderingChanged);
        BuildingSelected.AddListener(OnBuildingSelected);
        PointOfInterestDeselected.AddListener(OnPointOfInterestDeselected);
        TutorialStepActive.AddListener(OnTutorialStepActive);
        // No flag is stored for the scene, since ShouldBeActive reads the place from Application
        // each time. Open dialogs are likewise read from DialogManager.
        SceneSwitched.AddListener(UpdateVisibility);
        OpenedDialogChanged.AddListener(OnOpenedDialogChanged);
        TeleportButtonVisibilityChangedSignal.AddListener(OnTeleportButtonVisibilityChanged);
        BuildModeChanged.AddListener(OnBuildModeChanged);
        // A tutorial step may have begun before this listener was added, so its state is read once
        // here.
        m_tutorialStepActive = Ingame is { TutorialStepActive: true };
        if (IsActiveAndEnabled) UpdateVisibility();
    }

    protected override void PreDestruct()
    {
        // Mirrors PostConstruct. A listener added there must be removed here, or the signal would
        // go on calling a destroyed floater.
        SceneRenderingChangedSignal.RemoveListener(OnSceneRenderingChanged);
        BuildingSelected.RemoveListener(OnBuildingSelected);
        PointOfInterestDeselected.RemoveListener(OnPointOfInterestDeselected);
        TutorialStepActive.RemoveListener(OnTutorialStepActive);
        SceneSwitched.RemoveListener(UpdateVisibility);
        OpenedDialogChanged.RemoveListener(OnOpenedDialogChanged);
        TeleportButtonVisibilityChangedSignal.RemoveListener(OnTeleportButtonVisibilityChanged);
        BuildModeChanged.RemoveListener(OnBuildModeChanged);
        base.PreDestruct();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (m_button.Exists()) m_button!.SetClickCallback(OnClick);
        // ShouldBeActive reads injected members, so it must wait until construction is complete.
        // PostConstruct makes the check itself for an object that is already active.
        if (PostConstructCompleted) UpdateVisibility();
    }

    protected override void OnDisabled()
    {
        if (m_button.Exists()) m_button!.SetClickCallback(null);
        base.OnDisabled();
    }

    void OnSceneRenderingChanged(bool on) => Note(ref m_sceneRenderingEnabled, on);
    void OnBuildingSelected(int slotId, BuildingPickMode mode) => Note(ref m_buildingSelected, slotId != NO_SLOT);
    /// <summary>
    /// Shares the flag with OnBuildingSelected, so deselecting a point of interest of whatever type
    /// also ends the building selection.
    /// </summary>
    void OnPointOfInterestDeselected(PointOfInterestType type) => Note(ref m_buildingSelected, false);
    void OnTutorialStepActive(bool active) => Note(ref m_tutorialStepActive, active);
    void OnTeleportButtonVisibilityChanged(bool visible) => Note(ref m_teleportButtonVisible, visible);
    void OnBuildModeChanged(bool active) => Note(ref m_isInBuildMode, active);
    void OnOpenedDialogChanged(DialogType dialog) => UpdateVisibility();

    /// <summary>
    /// Takes the flag by reference so that it is stored before the visibility is worked out from
    /// it; the other order would use the old value.
    /// </summary>
    void Note(ref bool state, bool value)
    {
        state = value;
        UpdateVisibility();
    }
}
