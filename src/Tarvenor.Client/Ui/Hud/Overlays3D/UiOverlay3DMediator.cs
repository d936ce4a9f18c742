/*
 * Connects game signals to the marker view. While the mediator is active it listens for building
 * changes and runs UpdateAll, which calls UpdateView for each slot id; that sets the slot's lock
 * symbol and its work timer. The scene signals stay connected from OnRegister to OnRemove, so they
 * can switch the scene object on again after Leave has switched it off. The container of the locks
 * is switched separately, because locks are also hidden while a building is selected.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Slots;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// <summary>Updates the markers over the city from the buildings model, and hides them outside the city.</summary>
public sealed class UiOverlay3DMediator : UiMediator<UiOverlay3DMediator, UiOverlay3DView>
{
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public BuildingsModel Buildings { get; set; }
    [Inject] public BuildingSlotModel BuildingSlotModel { get; set; }
    [Inject] public IBuildingDataProvider BuildingData { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public BuildingsModelChangedSignal BuildingsChanged { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public UiSceneRenderingChanged SceneRenderingChanged { get; set; }
    [Inject] public UiBuildingSelectedSignal BuildingSelected { get; set; }
    [Inject] public UiPointOfInterestDeselectedSignal PointOfInterestDeselected { get; set; }
    [Inject] public UiHideHelpAllOverlayMarkerSignal HideHelpAllOverlayMarker { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        SwitchSceneSignal.AddListener(OnSceneSwitch);
        SceneSwitchedSignal.AddListener(OnSceneSwitched);
        SceneRenderingChanged.AddListener(OnSceneRenderingChanged);
        BuildingSelected.AddListener(OnBuildingSelected);
        PointOfInterestDeselected.AddListener(OnBuildingDeselected);
        // The view's own method is the listener, so OnRemove must pass the same method of the same
        // view to disconnect it.
        HideHelpAllOverlayMarker.AddListener(View.HideHelpRequests);
    }

    public override void OnRemove()
    {
        SwitchSceneSignal.RemoveListener(OnSceneSwitch);
        SceneSwitchedSignal.RemoveListener(OnSceneSwitched);
        SceneRenderingChanged.RemoveListener(OnSceneRenderingChanged);
        BuildingSelected.RemoveListener(OnBuildingSelected);
        PointOfInterestDeselected.RemoveListener(OnBuildingDeselected);
        HideHelpAllOverlayMarker.RemoveListener(View.HideHelpRequests);
        base.OnRemove();
    }

    public void UpdateView(int slotId, bool initializing)
    {
        if (BuildingSlotModel.GetSlot(slotId) is not { } slot) return;
        UpdateMandatoryOverlay(slotId, slot);
        // No building, no level change, or a doneAt of 0 all mean that no work is running, so the
        // timer closes. When initializing, timers open and close without delay or fade.
        if (Buildings.GetBySlotId(slotId)?.levelChange is { doneAt: > 0 }) View.ShowProgress(slot, slotId, initializing);
        else View.HideProgress(slot, initializing);
    }

    protected override void NotifyAddListeners()
    {
        BuildingsChanged.AddListener(OnBuildingsChanged);
        // Changes are not heard while the listener is off, so every slot is read again here,
        // without animation.
        UpdateAll(initializing: true);
    }

    protected override void NotifyRemoveListeners() => BuildingsChanged.RemoveListener(OnBuildingsChanged);

    void UpdateAll(bool initializing)
    {
        foreach (int slotId in BuildingSlotModel.GetSlotIds()) UpdateView(slotId, initializing);
    }

    void UpdateMandatoryOverlay(int slotId, SceneObject slot)
    {
        var type = BuildingData.GetType(slotId);
        // A mandatory building keeps its symbol when it is unlocked; only the flag passed to the
        // symbol changes.
        if (BuildingData.IsMandatoryBuilding(type)) View.ShowLevel(slot, BuildingData.IsLocked(type));
        else View.HideLevel(slot);
    }

    /// <summary>Updates all slots, because the list does not name every affected one:
    /// the palace level determines the locks, and a new list lacks removed buildings.</summary>
    void OnBuildingsChanged(List<Resp.Building> buildings, BuildingsModelChangeType changeType) => UpdateAll(initializing: false);

    void OnSceneSwitch(string scene)
    {
        // On a switch to the orbit scene the markers stay until OnSceneSwitched.
        if (scene != GameConfig.SCENE_ORBIT) Leave();
    }

    /// <summary>Activation rebuilds all markers.</summary>
    void OnSceneSwitched()
    {
        // Needed even if the city was already shown: switching on an object that is still on would
        // not activate it again, and the markers would not be rebuilt.
        Leave();
        if (!ApplicationModel.InsideCity) return;
        View.m_lockedContainer.SetActive(true);
        SceneObject.SetActive(true);
    }

    void Leave()
    {
        View.DestroyAll();
        SceneObject.SetActive(false);
    }

    void OnSceneRenderingChanged(bool enabled)
    {
        // During a transition the two scene handlers decide about the markers, so rendering
        // changes are ignored.
        if (!ApplicationModel.InsideCity || ApplicationModel.InSceneTransition) return;
        SceneObject.SetActive(enabled);
        // While a slot is selected the container keeps its state, so locks hidden by
        // OnBuildingSelected do not reappear before the deselection.
        if (!SelectionModel.IsValidSlot) View.m_lockedContainer.SetActive(enabled);
    }

    void OnBuildingSelected(int slotId, BuildingPickMode pickMode) => View.m_lockedContainer.SetActive(false);
    void OnBuildingDeselected(PointOfInterestType type) => View.m_lockedContainer.SetActive(true);
}
