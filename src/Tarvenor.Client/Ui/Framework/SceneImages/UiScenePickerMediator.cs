/*
 * Turns the picker's callbacks into calls on the selection model. While the mediator is
 * registered, hits, misses and drags past the threshold arrive in `OnScenodePicked`, and skipped
 * taps go straight to `Choose` with null. `OnScenodePicked` decides from the current selection
 * what to pass on. With nothing selected, a tap on an idle embassy with incoming requests bypasses
 * the model and sends help instead.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.HelpRequests;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.SceneImages;

/// <summary>Selects the tapped object. While something is selected, a tap only deselects it.</summary>
public sealed class UiScenePickerMediator : UiMediator<UiScenePickerMediator, UiScenePicker>
{
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public IHelpRequestsDataProvider HelpRequestsDataProvider { get; set; }
    [Inject] public HelpOrders HelpOrders { get; set; }
    [Inject] public UiHideHelpAllOverlayMarkerSignal HideHelpAllOverlayMarkerSignal { get; set; }
    [Inject] public BuildingsModelChangedSignal BuildingsModelChanged { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        View.CallbackScenodePicked = OnScenodePicked;
        View.CallbackTapSkipped = () => Choose(null);
        BuildingsModelChanged.AddListener(OnBuildingsModelChanged);
    }

    public override void OnRemove()
    {
        BuildingsModelChanged.RemoveListener(OnBuildingsModelChanged);
        View.CallbackScenodePicked = null;
        View.CallbackTapSkipped = null;
        base.OnRemove();
    }

    void OnScenodePicked(SceneObject? picked)
    {
        // Move mode is tested first, so that the model gets the picked object unfiltered.
        // Otherwise, with building A selected, a tap on A passes A, but a tap on B passes null, so
        // that B takes a second tap.
        bool hasChoice = SelectionModel.IsValidSlot || SelectionModel.SelectedPointOfInterestType == PointOfInterestType.ParadeGround;
        if (SelectionModel.IsInMoveMode) Choose(picked);
        else if (hasChoice) Choose(picked == SelectionModel.Scenode ? picked : null);
        else if (IsWaitedAt(picked?.GetInParents<Building>())) HelpAll();
        else Choose(picked);
    }

    /// <summary>
    /// Null, from a miss or a drag, does not match the pattern, so it ends in `Choose` as well.
    /// </summary>
    bool IsWaitedAt(Building? building) =>
        building is { Type: UiBuildingType.Embassy }
        && HelpRequestsDataProvider.GetIncomingHelpRequestCount() > 0
        && BuildingDataProvider.GetStatus(building.SlotId) == UiBuildingState.Idle;

    void HelpAll()
    {
        HideHelpAllOverlayMarkerSignal.Dispatch();
        HelpOrders.AssistAll();
    }

    void Choose(SceneObject? picked) => SelectionModel.NotifyScenodePicked(picked, BuildingPickMode.OpenDefaultDialog);

    void OnBuildingsModelChanged(List<Resp.Building> buildings, BuildingsModelChangeType changeType)
    {
        // The arguments are ignored: a change to any building announces the selected slot again.
        if (SelectionModel.IsValidSlot) SelectionModel.NotifySelectedBuildingChanged(SelectionModel.BuildingSlotId);
    }
}
