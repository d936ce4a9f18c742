namespace Tarvenor.Vocabulary;

/// <summary>What is being done to a building.</summary>
public enum UiBuildingState
{
    Undefined = 0,
    Idle = 1,
    Constructing = 2,
    Upgrading = 3,
    Destructing = 4,
    Locked = 5,
}
