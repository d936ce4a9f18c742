namespace Tarvenor.WorldMap.Entities;

/// <summary>How an alliance building is shown. All states after <see cref="Constructing"/> count as built.</summary>
public enum WmAllianceBuildingState
{
    WaitingForConstruction = 0,
    Constructing = 1,
    Regenerating = 2,
    Active = 3,
    Demolished = 4,
    BuildMode = 5,
    ConstructionPaused = 6,
    Repairing = 7,
    Invaded = 8,
    Destructing = 9,
    RepairingPaused = 10,
}
