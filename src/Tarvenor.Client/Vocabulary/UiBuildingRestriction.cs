namespace Tarvenor.Vocabulary;

/// <summary>Why a building cannot be built or upgraded now.</summary>
[Flags]
public enum UiBuildingRestriction
{
    None = 0,
    NotEnoughResources = 1,
    PalaceLevelNotReached = 2,
    MaxLevelReached = 4,
    IsMandatory = 8,
    MaxAmountReached = 16,
    TooManyTasksActive = 32,
    IsLocked = 64,
    BuildingRequirementNotReached = 128,
}
