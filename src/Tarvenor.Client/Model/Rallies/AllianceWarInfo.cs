namespace Tarvenor.Model.Rallies;

/// Rallies on one target.
public sealed class AllianceWarInfo(long targetId, long rallyId, bool isSingleRally)
{
    public long TargetId { get; } = targetId;
    /// In the order of their arrival.
    public List<long> RalliesIds { get; } = [rallyId];
    /// Only rallies on buildings of alliances are grouped by their target.
    public bool IsSingleRally { get; } = isSingleRally;
    /// -1 if there is none left.
    public long FirstRally => RalliesIds.Count > 0 ? RalliesIds[0] : -1;

    public void AddRallyId(long rallyId)
    {
        if (!RalliesIds.Contains(rallyId)) RalliesIds.Add(rallyId);
    }

    public void RemoveRallyId(long rallyId) => RalliesIds.Remove(rallyId);
}
