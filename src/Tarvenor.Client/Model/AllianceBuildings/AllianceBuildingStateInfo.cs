namespace Tarvenor.Model.AllianceBuildings;

/// The state of an alliance building at `LastUpdated`. Construction points and resources have changed since, each at its own rate.
public record AllianceBuildingStateInfo
{
    public long BuildingId { get; init; } = -1;
    public AllianceBuildingType Type { get; init; } = AllianceBuildingType.Citadel;
    public int Level { get; init; } = 1;
    public AllianceBuildingState State { get; init; } = AllianceBuildingState.Active;
    /// On the server's clock.
    public long LastUpdated { get; init; }
    public bool IsConstructed { get; init; }
    public double ConstructionPoints { get; init; }
    /// Below 0 while it is torn down.
    public double ConstructionPointsPerSecond { get; init; }
    public double ResourceAmountRemaining { get; init; }
    public double ResourceAmountChangePerSecond { get; init; }
    /// Shown while its place is being chosen.
    public bool IsBuildMode { get; init; }
    /// In build mode: it may not stand there.
    public bool IsForbidden { get; init; }
    /// -1 for none.
    public int AllianceId { get; init; } = -1;
    public int InvaderAllianceId { get; init; } = -1;

    /// False for players without an alliance, whose id is -1.
    public bool IsOwner(int allianceId) => AllianceId > 0 && AllianceId == allianceId;
    public bool IsInvader(int allianceId) => InvaderAllianceId > 0 && InvaderAllianceId == allianceId;
}
