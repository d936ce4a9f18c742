namespace Tarvenor.Server.Services.AllianceBuildings;

/// The owner and progress of an alliance building. `Points` and `Stock` are values at `UpdatedAt`, which change at a constant rate.
public sealed class AllianceSite
{
    public int AllianceId { get; set; }
    /// The alliance that has invaded the building; 0 for none.
    public int InvaderId { get; set; }
    public Shr.AllianceBuildingState State { get; set; }
    /// True once the building has been finished for the first time.
    public bool IsConstructed { get; set; }

    /// Construction points. Invaders reduce them to 0.
    public double Points { get; set; }
    public double PointsPerSecond { get; set; }
    /// The amount that members can still gather at a resource building.
    public double Stock { get; set; }
    public double StockPerSecond { get; set; }
    public long UpdatedAt { get; set; }
    /// The time at which the state changes if no army arrives or leaves; 0 if it stays the same.
    public long ChangesAt { get; set; }

    /// The time at which the building's bot guards were last defeated or sent home.
    public long GuardsLostAt { get; set; }

    /// The time at which bots last marched against the building.
    public long RaidedAt { get; set; }

    /// The site of a finished building with full points and stock.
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
