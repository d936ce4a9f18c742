namespace Tarvenor.Vocabulary;

/// <summary>What a tap in the city hit.</summary>
public enum UiPickingStatus
{
    Nothing = 0,
    EmptySlot = 1,
    Building = 2,
    MoveBuilding = 3,
}
