namespace Tarvenor.Ui.Framework.Selections;

/// Decides what follows when the player picks something in the city.
public interface ISelectionMode
{
    void Enter();
    void HandlePointOfInteresetSelected(int slotId, PointOfInterestType type, BuildingPickMode pickMode);
    void HandlePointOfInterestDeselected(PointOfInterestType type);
    void Exit();
}
