namespace Tarvenor.Model.AllianceBuildings;

/// <summary>The state of an alliance building at `LastUpdated`. Construction points and resources have changed since, each at its own rate.</summary>
public record AllianceBuildingStateInfo
{
    public long BuildingId { get; init; } = -1;
    public AllianceBuildingType Type { get; init; } = AllianceBuildingType.Citadel;
    public int Level { get; init; } = 1;
    public AllianceBuildingState State { get; init; } = AllianceBuildingState.Active;
    /// <summary>On the server's clock.</summary>
    public long LastUpdated { get; init; }
    public bool IsConstructed { get; init; }
    public double ConstructionPoints { get; init; }
    /// <summary>Below 0 while it is torn down.</summary>
    public double ConstructionPointsPerSecond { get; init; }
    public double ResourceAmountRemaining { get; init; }
    public double ResourceAmountChangePerSecond { get; init; }
    /// <summary>Shown while its place is being chosen.</summary>
    public bool IsBuildMode { get; init; }
    /// <summary>In build mode: it may not stand there.</summary>
    public bool IsForbidden { get; init; }
    /// <summary>-1 for none.</summary>
    public int AllianceId { get; init; } = -1;
    public int InvaderAllianceId { get; init; } = -1;

    /// <summary>False for players without an alliance, whose id is -1.</summary>
    public bool IsOwner(int allianceId) => AllianceId > 0 && AllianceId == allianceId;
    public bool IsInvader(int allianceId) => InvaderAllianceId > 0 && InvaderAllianceId == allianceId;
}
