/*
 * Stores the alliance's rallies in four collections that must agree: the rallies and their details
 * by id, the groups by target, and the ids already seen. Initialize replaces the rallies as a
 * whole, while Update and Remove handle one at a time. Signals go out after the collections have
 * been changed, so listeners read the new state. RallyIdAddedOrRemoved reports a changed set of
 * ids, RallyModelChangedSignal also a change of content.
 */
using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Rallies;

/// <summary>The open rallies of the player's alliance, and the details of those that a screen has asked for.</summary>
public sealed partial class RallyModel : TvModel
{
    const int DEFAULT_CAPACITY = 8;

    readonly ProtobufDictionary<long, Resp.RallyInfo> m_rallies;
    readonly ProtobufDictionary<long, Resp.RallyDetail> m_rallyDetails;
    readonly List<AllianceWarInfo> m_warInfos = [];
    readonly List<long> m_seenRallies = [];

    public RallyModel() => (m_rallies, m_rallyDetails) = (new(this, DEFAULT_CAPACITY), new(this, DEFAULT_CAPACITY));

    [Inject] public RallyModelChangedSignal RallyModelChangedSignal { get; set; }
    [Inject] public RallyIdAddedOrRemoved RallyIdAddedOrRemoved { get; set; }
    [Inject] public RallyIdAddedSignal RallyIdAdded { get; set; }
    [Inject] public RallySeenChangedSignal RallySeenChangedSignal { get; set; }

    public void Initialize(int rallyCount, List<Resp.RallyInfo> rallies)
    {
        // Must be worked out before the table is cleared. With 1 and 2 stored and 1 and 3
        // arriving, the counts are equal, but 3 is unknown, so the ids have changed.
        bool idsChanged = rallies.Count != m_rallies.Count || rallies.Exists(rally => !m_rallies.ContainsKey(rally.id));
        m_rallies.Clear();
        m_warInfos.Clear();
        Records.Apply(this, rallies, Store);
        // Details and seen marks survive for rallies that are still open; the ids are copied to an
        // array because the loop removes from the table it reads.
        foreach (long gone in m_rallyDetails.Keys.Where(id => !m_rallies.ContainsKey(id)).ToArray()) m_rallyDetails.Remove(gone);
        m_seenRallies.RemoveAll(id => !m_rallies.ContainsKey(id));
        if (idsChanged) RallyIdAddedOrRemoved.Dispatch();
        RallyModelChangedSignal.Dispatch();
    }

    public void Update(Resp.RallyInfo rally)
    {
        // Checked before Store, which would make each id look known.
        bool isNew = !m_rallies.ContainsKey(rally.id);
        Store(rally);
        if (isNew)
        {
            RallyIdAddedOrRemoved.Dispatch();
            RallyIdAdded.Dispatch(rally);
        }
        RallyModelChangedSignal.Dispatch();
    }

    public bool Remove(long rallyId)
    {
        if (m_rallies.GetValueOrNull(rallyId) is not { } rally) return false;
        // Comes first because it needs the target of the rally that is about to leave the table.
        RemoveRallyFromWarInfo(rally);
        m_rallies.Remove(rallyId);
        m_rallyDetails.Remove(rallyId);
        m_seenRallies.Remove(rallyId);
        RallyIdAddedOrRemoved.Dispatch();
        RallyModelChangedSignal.Dispatch();
        return true;
    }

    /// <summary>
    /// Dispatches nothing; PlayerModel.Update, which calls it when the alliance is lost, sends its
    /// own signal afterwards.
    /// </summary>
    public void Clear()
    {
        m_rallies.Clear();
        m_rallyDetails.Clear();
        m_seenRallies.Clear();
        m_warInfos.Clear();
    }

    public void UpdateDetails(List<Resp.RallyDetail> details)
    {
        Records.Apply(this, details, detail => m_rallyDetails[detail.id] = detail);
        RallyModelChangedSignal.Dispatch();
    }

    /// <summary>The player has looked at these rallies.</summary>
    public void UpdateSeenRallies(List<long> rallyIds)
    {
        int known = m_seenRallies.Count;
        // Except also drops repeats: with 1 and 2 seen, the ids 2, 3, 3 add a single 3.
        m_seenRallies.AddRange(rallyIds.Except(m_seenRallies).ToArray());
        if (m_seenRallies.Count > known) RallySeenChangedSignal.Dispatch();
    }

    void Store(Resp.RallyInfo rally)
    {
        m_rallies[rally.id] = rally;
        AddRallyToWarInfo(rally);
    }

    void AddRallyToWarInfo(Resp.RallyInfo rally)
    {
        foreach (var war in m_warInfos)
        {
            // Rallies 7 and 8 on one alliance building share an entry. On another kind of target
            // each gets its own, and a repeated update of 7 finds that entry again by its first
            // id.
            if (war.TargetId != rally.targetId || war.IsSingleRally && war.FirstRally != rally.id) continue;
            war.AddRallyId(rally.id);
            return;
        }
        m_warInfos.Add(new(rally.targetId, rally.id, rally.targetType != Shr.TargetType.TargetType_ALLIANCE_BUILDING));
    }

    void RemoveRallyFromWarInfo(Resp.RallyInfo rally)
    {
        foreach (var war in m_warInfos.Where(war => war.TargetId == rally.targetId)) war.RemoveRallyId(rally.id);
        // Emptied entries are removed only now, since the loop above still enumerates the list.
        m_warInfos.RemoveAll(war => war.RalliesIds.Count == 0);
    }
}
