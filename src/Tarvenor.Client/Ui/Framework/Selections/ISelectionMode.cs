namespace Tarvenor.Ui.Framework.Selections;

/// <summary>Handles the selection of objects in the city.</summary>
public interface ISelectionMode
{
    void Enter();
    void HandlePointOfInteresetSelected(int slotId, PointOfInterestType type, BuildingPickMode pickMode);
    void HandlePointOfInterestDeselected(PointOfInterestType type);
    void Exit();
}
