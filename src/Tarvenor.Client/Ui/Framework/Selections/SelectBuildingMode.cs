/*
 * Turns picks in the city into signals while no building is being moved. UiSelectionModel stores
 * the new slot, type and Scenode before it calls HandlePointOfInteresetSelected, so the signals
 * can be answered from the model. A direct change from one building to another brings a second
 * selection with no deselection in between.
 */
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Framework.Selections;

/// <summary>The normal selection mode: a tap selects a building.</summary>
public sealed class SelectBuildingMode : ISelectionMode
{
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiBuildingSelectedSignal BuildingSelected { get; set; }
    [Inject] public UiPointOfInterestSelectedSignal PointOfInterestSelected { get; set; }
    [Inject] public UiPointOfInterestDeselectedSignal PointOfInterestDeselected { get; set; }
    [Inject] public UiGameObjectSelectedSignal GameObjectSelected { get; set; }
    [Inject] public UiGameObjectDeselectedSignal GameObjectDeselected { get; set; }

    public void Enter() { }

    public void HandlePointOfInteresetSelected(int slotId, PointOfInterestType type, BuildingPickMode pickMode)
    {
        GameObjectSelected.Dispatch(SelectionModel.Scenode);
        PointOfInterestSelected.Dispatch();
        if (type == PointOfInterestType.Building) BuildingSelected.Dispatch(slotId, pickMode);
    }

    public void HandlePointOfInterestDeselected(PointOfInterestType type)
    {
        PointOfInterestDeselected.Dispatch(type);
        GameObjectDeselected.Dispatch(null);
    }

    /// <summary>
    /// SetSelectionMode runs this before it clears the selection, so the type is still that of the
    /// object being left.
    /// </summary>
    public void Exit() => PointOfInterestDeselected.Dispatch(SelectionModel.SelectedPointOfInterestType);
}
