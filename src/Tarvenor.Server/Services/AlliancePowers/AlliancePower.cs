namespace Tarvenor.Server.Services.AlliancePowers;

/// A divine power that is researched by alliances.
/// <param name="AllianceLevel">The alliance level that the power requires.</param>
sealed record AlliancePower(Resp.DivinePower Definition, int AllianceLevel)
{
    public string Id => Definition.id;
    public Shr.DivinePowerGroup Group => Definition.divinePowerGroup;

    /// Returns null after the highest level.
    public Resp.DivinePowerLevel? LevelAfter(int level) => Definition.levels.ElementAtOrDefault(level);
}
