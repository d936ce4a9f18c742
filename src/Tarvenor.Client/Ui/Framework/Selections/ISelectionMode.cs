namespace Tarvenor.Ui.Framework.Selections;

/// Handles the selection of objects in the city.
public interface ISelectionMode
{
    void Enter();
    void HandlePointOfInteresetSelected(int slotId, PointOfInterestType type, BuildingPickMode pickMode);
    void HandlePointOfInterestDeselected(PointOfInterestType type);
    void Exit();
}
