/*
 * Lists the display states with fixed numbers, the locked ones first and the fallback last.
 */
namespace Tarvenor.Model.AllianceBuildings;

/// <summary>How a building of an alliance is shown, from locked to torn down.</summary>
public enum AllianceBuildingUiState
{
    /// <summary>
    /// As 0 this is the default of an unset field, not Unknown.
    /// </summary>
    LockedByResearch = 0,
    LockedByMissingBuilding = 1,
    LockedByCategory = 2,
    NotResearched = 3,
    ResearchingInProgress = 4,
    WaitingForPlacement = 5,
    WaitingForConstruction = 6,
    Constructing = 7,
    /// <summary>
    /// From here to ActiveState, 8 to 13, are the variants of an active building.
    /// </summary>
    ActiveStateUnprotected = 8,
    ActiveStateGarrisoned = 9,
    ActiveStateArmyApproaching = 10,
    ActiveStateWaitingToFarm = 11,
    ActiveStateFarming = 12,
    ActiveState = 13,
    ClosedState = 14,
    InvadedState = 15,
    DestructingState = 16,
    DamagedState = 17,
    Repairing = 18,
    Regenerating = 19,
    Demolished = 20,
    Unknown = 21,
}
