namespace Tarvenor.Model.Rallies;

/// Rallies on one target.
public sealed class AllianceWarInfo(long targetId, long rallyId, bool isSingleRally)
{
    public long TargetId { get; } = targetId;
    public List<long> RalliesIds { get; } = [rallyId];
    /// Only buildings of alliances are attacked by several rallies together.
    public bool IsSingleRally { get; } = isSingleRally;
    public long FirstRally => RalliesIds[0];
}
