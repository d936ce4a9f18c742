namespace Tarvenor.Model.Rallies;

/// <summary>Rallies on one target.</summary>
public sealed class AllianceWarInfo(long targetId, long rallyId, bool isSingleRally)
{
    public long TargetId { get; } = targetId;
    /// <summary>In the order of their arrival.</summary>
    public List<long> RalliesIds { get; } = [rallyId];
    /// <summary>Only rallies on buildings of alliances are grouped by their target.</summary>
    public bool IsSingleRally { get; } = isSingleRally;
    /// <summary>-1 if there is none left.</summary>
    public long FirstRally => RalliesIds.Count > 0 ? RalliesIds[0] : -1;

    public void AddRallyId(long rallyId)
    {
        if (!RalliesIds.Contains(rallyId)) RalliesIds.Add(rallyId);
    }

    public void RemoveRallyId(long rallyId) => RalliesIds.Remove(rallyId);
}
