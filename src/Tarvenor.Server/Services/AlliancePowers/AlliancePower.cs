namespace Tarvenor.Server.Services.AlliancePowers;

/// <summary>A divine power that is researched by alliances.</summary>
/// <param name="AllianceLevel">The alliance level that the power requires.</param>
sealed record AlliancePower(Resp.DivinePower Definition, int AllianceLevel)
{
    public string Id => Definition.id;
    public Shr.DivinePowerGroup Group => Definition.divinePowerGroup;

    /// <summary>Returns null after the highest level.</summary>
    public Resp.DivinePowerLevel? LevelAfter(int level) => Definition.levels.ElementAtOrDefault(level);
}
