namespace Tarvenor.Server.Services.AllianceBuildings;

/// Who holds a building of an alliance, and how far it has come. Points and stock are those of `UpdatedAt` and go on with their rates.
public sealed class AllianceSite
{
    public int AllianceId { get; set; }
    /// The alliance that holds the building against its owner; 0 for none.
    public int InvaderId { get; set; }
    public Shr.AllianceBuildingState State { get; set; }
    /// True from the end of the first construction on.
    public bool IsConstructed { get; set; }

    /// Construction points. Invaders tear the building down to 0.
    public double Points { get; set; }
    public double PointsPerSecond { get; set; }
    /// What members can still gather at a resource building.
    public double Stock { get; set; }
    public double StockPerSecond { get; set; }
    public long UpdatedAt { get; set; }
    /// When the state changes if no army comes or goes; 0 if it does not.
    public long ChangesAt { get; set; }

    /// When the bots who guarded the building last had to leave it.
    public long GuardsLostAt { get; set; }

    /// When bots last set out against the building.
    public long RaidedAt { get; set; }

    /// That of a building that is whole, full and at peace.
    internal static AllianceSite Finished(int alliance, Resp.AllianceBuildingLevelData level, long now) => new()
    {
        AllianceId = alliance,
        State = Shr.AllianceBuildingState.AllianceBuildingState_ACTIVE,
        IsConstructed = true,
        Points = level.constructionPoints,
        Stock = level.resourcesTotal,
        UpdatedAt = now,
    };

    /// The alliance whose armies are inside.
    internal int HolderId => InvaderId != 0 ? InvaderId : AllianceId;
    internal bool HasInvaders => InvaderId != 0;
    internal bool GivesBonuses => IsConstructed && !HasInvaders;
}
