/*
 * Handles picks in the city while a building is being moved, and reports the progress through
 * StepChanged. UiSelectionModel calls Enter and then HandlePointOfInteresetSelected for picked
 * objects. The first pick of a movable building stores its slot in m_slotIdToMove. A later pick of
 * a fitting slot sends the order and switches back to the default mode, which makes the model call
 * Exit. A refused place keeps the stored slot, so the player can try another one.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Framework.Selections;

/// <summary>The first tap chooses the building to move, the second one its new place. The same place again cancels.</summary>
public sealed class MoveBuildingMode : ISelectionMode
{
    const int NONE = UiSelectionModel.INVALID_SLOT_ID;

    readonly HashSet<UiBuildingType> m_allowed = [];
    int m_slotIdToMove = NONE;

    [Inject] public BuildingsModel BuildingsModel { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public BuildingOrders Orders { get; set; }
    [Inject] public UiGameObjectSelectedSignal GameObjectSelected { get; set; }
    [Inject] public UiGameObjectDeselectedSignal GameObjectDeselected { get; set; }
    [Inject] public UiMoveStepChangedSignal StepChanged { get; set; }

    public void Enter()
    {
        m_slotIdToMove = NONE;
        StepChanged.Dispatch(UiMoveStep.ChooseBuilding);
    }

    /// <summary>Buildings with a fixed slot can neither be moved nor be replaced.</summary>
    public void HandlePointOfInteresetSelected(int slotId, PointOfInterestType type, BuildingPickMode pickMode)
    {
        if (type != PointOfInterestType.Building) return;
        var building = BuildingsModel.GetBySlotId(slotId);
        if (building != null && StartupDataModel.IsMandatoryBuilding(building.buildingType)) StepChanged.Dispatch(UiMoveStep.Fixed);
        else if (m_slotIdToMove != NONE)
        {
            // Both directions count because the target may be occupied. With slot 3 chosen and 7
            // tapped, the building of 3 must be allowed at 7 and that of 7 at 3; an empty slot 7
            // passes the second test.
            if (!Fits(m_slotIdToMove, slotId) || !Fits(slotId, m_slotIdToMove))
            {
                StepChanged.Dispatch(UiMoveStep.Misplaced);
                return;
            }
            if (slotId != m_slotIdToMove) Orders.Move(m_slotIdToMove, slotId);
            SelectionModel.SetSelectionMode(UiSelectionMode.Default);
        }
        else if (building != null)
        {
            m_slotIdToMove = slotId;
            GameObjectSelected.Dispatch(SelectionModel.Scenode);
            StepChanged.Dispatch(UiMoveStep.ChoosePlace);
        }
    }

    public void HandlePointOfInterestDeselected(PointOfInterestType type) => GameObjectDeselected.Dispatch(SelectionModel.Scenode);

    public void Exit()
    {
        // The model calls this before it clears Scenode, so the signal still carries the object
        // picked last.
        GameObjectDeselected.Dispatch(SelectionModel.Scenode);
        StepChanged.Dispatch(UiMoveStep.None);
    }

    /// <summary>Also true if there is no building to move.</summary>
    bool Fits(int from, int to) => BuildingsModel.GetBySlotId(from) is not { } building
        || StartupDataModel.GetAllowedBuildingsForSlot(to, m_allowed) && m_allowed.Contains(UiEnumHelper.Convert(building.buildingType));
}
