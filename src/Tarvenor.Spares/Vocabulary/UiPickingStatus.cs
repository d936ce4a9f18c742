namespace Tarvenor.Vocabulary;

/// What a tap in the city hit.
public enum UiPickingStatus
{
    Nothing = 0,
    EmptySlot = 1,
    Building = 2,
    MoveBuilding = 3,
}
