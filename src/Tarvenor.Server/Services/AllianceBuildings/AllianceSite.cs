namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>The owner and progress of an alliance building. `Points` and `Stock` are values at `UpdatedAt`, which change at a constant rate.</summary>
public sealed class AllianceSite
{
    public int AllianceId { get; set; }
    /// <summary>The alliance that has invaded the building; 0 for none.</summary>
    public int InvaderId { get; set; }
    public Shr.AllianceBuildingState State { get; set; }
    /// <summary>True once the building has been finished for the first time.</summary>
    public bool IsConstructed { get; set; }

    /// <summary>Construction points. Invaders reduce them to 0.</summary>
    public double Points { get; set; }
    public double PointsPerSecond { get; set; }
    /// <summary>The amount that members can still gather at a resource building.</summary>
    public double Stock { get; set; }
    public double StockPerSecond { get; set; }
    public long UpdatedAt { get; set; }
    /// <summary>The time at which the state changes if no army arrives or leaves; 0 if it stays the same.</summary>
    public long ChangesAt { get; set; }

    /// <summary>The time at which the building's bot guards were last defeated or sent home.</summary>
    public long GuardsLostAt { get; set; }

    /// <summary>The time at which bots last marched against the building.</summary>
    public long RaidedAt { get; set; }

    /// <summary>The site of a finished building with full points and stock.</summary>
    internal static AllianceSite Finished(int alliance, Resp.AllianceBuildingLevelData level, long now) => new()
    {
        AllianceId = alliance,
        State = Shr.AllianceBuildingState.AllianceBuildingState_ACTIVE,
        IsConstructed = true,
        Points = level.constructionPoints,
        Stock = level.resourcesTotal,
        UpdatedAt = now,
    };

    /// <summary>The alliance whose armies are inside.</summary>
    internal int HolderId => InvaderId != 0 ? InvaderId : AllianceId;
    internal bool HasInvaders => InvaderId != 0;
    internal bool GivesBonuses => IsConstructed && !HasInvaders;
}
