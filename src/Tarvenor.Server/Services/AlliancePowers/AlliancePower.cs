namespace Tarvenor.Server.Services.AlliancePowers;

/// A divine power that only alliances can research.
/// <param name="AllianceLevel">The alliance's level from which on it can be researched.</param>
sealed record AlliancePower(Resp.DivinePower Definition, int AllianceLevel)
{
    public string Id => Definition.id;
    public Shr.DivinePowerGroup Group => Definition.divinePowerGroup;

    /// Null beyond the highest level.
    public Resp.DivinePowerLevel? LevelAfter(int level) => Definition.levels.ElementAtOrDefault(level);
}
