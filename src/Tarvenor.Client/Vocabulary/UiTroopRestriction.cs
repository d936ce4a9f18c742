namespace Tarvenor.Vocabulary;

/// <summary>Why a troop cannot be trained now.</summary>
[Flags]
public enum UiTroopRestriction
{
    None = 0,
    NotEnoughResources = 1,
    CannotBeProduced = 2,
    TrainingCapacityExceeded = 4,
    TooManyTasksActive = 8,
    DivinePowerNotYetActivated = 16,
    BuildingLocked = 32,
    MaxedOut = 64,
}
