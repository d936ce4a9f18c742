using Tarvenor.Core;

namespace Tarvenor.Model.AllianceBuildings;

/// An alliance building with all that the player may know of it.
public sealed record AllianceBuildingInfo : AllianceBuildingStateInfo
{
    /// All of its tiles.
    public IntVector2[] Coordinates { get; init; } = [];
    public long CurrentTroopCapacity { get; init; }
    /// Of troops on their way to it.
    public long MarchingTroopCapacity { get; init; }
    public int GuardianCount { get; init; }
    public string AllianceName { get; init; } = "";
    public string AllianceTag { get; init; } = "";
    public string InvaderAllianceName { get; init; } = "";
    public string InvaderAllianceTag { get; init; } = "";
    /// What the player can do there.
    public AllianceBuildingAction[] PossibleActions { get; init; } = [];

    public bool IsActionPossible(AllianceBuildingAction action) => PossibleActions.Contains(action);
}
