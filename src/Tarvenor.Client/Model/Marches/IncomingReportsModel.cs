/*
 * Sorts reports of incoming marches into four tables, by hostile or allied and by whether the
 * player is targeted directly. Initialize replaces the content, while Update and Remove change one
 * report and raise the signals for it; all three end in DispatchModelChanged, which marks the
 * cached id list as stale and tells listeners. Queries read the tables directly, except
 * GetAllIncomingReportIds, which rebuilds its cache when needed. Attacks that the player ignores
 * stay in their table and are merely left out of the earliest arrival time.
 */
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.AllianceBuildings;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Model.Marches;

/// <summary>Marches of others that come to the player, and those that come to something he helps to hold.</summary>
public sealed class IncomingReportsModel : TvModel, IPostConstruct
{
    /// <summary>Indexed by `InternalMarchType`.</summary>
    readonly ProtobufDictionary<long, Shr.IncomingReport>[] m_incomingReports;
    /// <summary>
    /// Built and indexed like m_incomingReports, for reports whose directlyTargeted is false.
    /// </summary>
    readonly ProtobufDictionary<long, Shr.IncomingReport>[] m_indirectlyTargetedIncomingReports;
    /// <summary>
    /// Ids are added only while they are in DirectAttacks.
    /// </summary>
    readonly HashSet<long> m_ignoredHostileMarchIds = [];
    /// <summary>
    /// Cache for GetAllIncomingReportIds, valid while m_isDirty is false.
    /// </summary>
    readonly List<long> m_allIncomingReportIds = [];
    bool m_isDirty = true;

    public IncomingReportsModel()
    {
        // One table for each valid kind, so Hostile and Allied have to be the indexes 0 and 1.
        m_incomingReports = [new(this), new(this)];
        m_indirectlyTargetedIncomingReports = [new(this), new(this)];
    }

    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public IncomingReportsModelChangedSignal ChangedSignal { get; set; }
    [Inject] public IncomingReportAddedSignal AddedSignal { get; set; }
    [Inject] public IncomingHostileMarchAddedSignal HostileMarchAddedSignal { get; set; }
    [Inject] public IncomingHostileMarchRemovedSignal HostileMarchRemovedSignal { get; set; }
    [Inject] public AllianceBuildingUnderAttackSignal AllianceBuildingUnderAttackSignal { get; set; }
    [Inject] public ExtendedMarchModelChangedSignal ExtendedMarchModelChangedSignal { get; set; }

    ProtobufDictionary<long, Shr.IncomingReport> DirectAttacks => m_incomingReports[(int)InternalMarchType.Hostile];
    ProtobufDictionary<long, Shr.IncomingReport> DirectFriends => m_incomingReports[(int)InternalMarchType.Allied];

    /// <summary>
    /// A change to the detailed marches is passed on as a change here too, so listeners to
    /// ChangedSignal need not watch both models.
    /// </summary>
    public void PostConstruct() => ExtendedMarchModelChangedSignal.AddListener(DispatchModelChanged);

    /// <summary>Rally support is friendly, but the signals for hostile marches are raised for it, too.</summary>
    public static bool IsIncomingHostileMarch(Shr.MarchType type) => type is not (MarchType_TRADE or MarchType_REINFORCEMENT);

    /// <summary>
    /// Chooses the table for a report. A type that is not listed gives Invalid, and its reports are
    /// not stored.
    /// </summary>
    public static InternalMarchType GetInternalMarchType(Shr.MarchType type) => type switch
    {
        MarchType_ATTACK or MarchType_ESPIONAGE or MarchType_FARM or MarchType_PLUNDER or MarchType_RALLY_ATTACK => InternalMarchType.Hostile,
        MarchType_RALLY_SUPPORT or MarchType_TRADE or MarchType_REINFORCEMENT => InternalMarchType.Allied,
        _ => InternalMarchType.Invalid,
    };

    /// <summary>Replaces all reports. Ignored marches that are still on their way stay ignored.</summary>
    public void Initialize(List<Shr.IncomingReport> reports)
    {
        // Leaves the ignored ids alone, so that they can be compared with the new reports below.
        Clear();
        Records.ApplyBackwards(this, reports, report =>
        {
            if (GetTable(report) is { } table) table[report.id] = report;
        });
        // Must follow the refill, since it checks the new table: with 7 and 9 ignored and just 9
        // among the new direct attacks, 7 is dropped and 9 stays ignored.
        m_ignoredHostileMarchIds.RemoveWhere(id => !DirectAttacks.ContainsKey(id));
        DispatchModelChanged();
    }

    public void Update(Shr.IncomingReport report)
    {
        if (GetTable(report) is not { } table) return;
        // Has to be read before the report is stored, or no report would look new.
        bool isNew = !table.ContainsKey(report.id);
        table[report.id] = report;
        if (isNew && GetInternalMarchType(report.marchType) == InternalMarchType.Hostile && report.marchType != MarchType_ESPIONAGE
            && report.targetType is Shr.TargetType.TargetType_ALLIANCE_BUILDING or Shr.TargetType.TargetType_THRONE_WARS_LOCATION)
            AllianceBuildingUnderAttackSignal.Dispatch(report.allianceBuildingType);
        // Raised for updates of a known march as well, unlike the signals that depend on isNew.
        if (IsIncomingHostileMarch(report.marchType)) HostileMarchAddedSignal.Dispatch(report.id);
        // Announced once, when the report is first stored. Without player info the listeners get
        // an empty record instead of null.
        if (isNew && report.directlyTargeted) AddedSignal.Dispatch(report.id, report.playerInfo ?? new());
        DispatchModelChanged();
    }

    public void Remove(Shr.IncomingReport report)
    {
        // An unknown report ends here, so no signal is raised for a march that was not stored.
        if (GetTable(report) is not { } table || !table.ContainsKey(report.id)) return;
        // Raised before the removal, so listeners can still look the report up by its id.
        if (IsIncomingHostileMarch(report.marchType)) HostileMarchRemovedSignal.Dispatch(report.id);
        table.Remove(report.id);
        // Otherwise the march would still be ignored if it were reported again.
        if (GetInternalMarchType(report.marchType) == InternalMarchType.Hostile) m_ignoredHostileMarchIds.Remove(report.id);
        DispatchModelChanged();
    }

    public void Clear()
    {
        foreach (var table in m_incomingReports) table.Clear();
        foreach (var table in m_indirectlyTargetedIncomingReports) table.Clear();
    }

    /// <summary>Hostile and allied ones.</summary>
    public IReadOnlyList<ProtobufDictionary<long, Shr.IncomingReport>> GetIncomingReports(bool directlyTargeted) =>
        directlyTargeted ? m_incomingReports : m_indirectlyTargetedIncomingReports;

    /// <summary>
    /// Counts direct reports only, as does GetAllIncomingReportIds.
    /// </summary>
    public int GetTotalIncomingReportsAmount() => DirectAttacks.Count + DirectFriends.Count;

    /// <summary>Fills the list with what comes to the player himself, friends first.</summary>
    public void GetAllIncomingReportIds(ref List<long> outlist)
    {
        if (m_isDirty)
        {
            m_isDirty = false;
            m_allIncomingReportIds.Clear();
            m_allIncomingReportIds.AddRange(DirectFriends.Keys);
            m_allIncomingReportIds.AddRange(DirectAttacks.Keys);
        }
        // Copies into the caller's list, which must not be null, so that changes to it do not
        // reach the cache.
        outlist.Clear();
        outlist.AddRange(m_allIncomingReportIds);
    }

    public Shr.IncomingReport? Get(long marchId, bool includeIndirect)
    {
        // Within a kind, the direct table is searched before the indirect one, and the first match
        // is returned.
        for (int type = 0; type < (int)InternalMarchType.Count; type++)
        {
            if (m_incomingReports[type].TryGetValue(marchId, out var report)) return report;
            if (includeIndirect && m_indirectlyTargetedIncomingReports[type].TryGetValue(marchId, out report)) return report;
        }
        return null;
    }

    public bool HasCurrentId(long id) => Get(id, includeIndirect: true) != null;
    public bool IsIncomingAttackingMarch(long marchId) => DirectAttacks.ContainsKey(marchId);
    public bool IsAttackIncoming(bool directlyTargeted) => GetIncomingReports(directlyTargeted)[(int)InternalMarchType.Hostile].Count > 0;
    public bool IsFriendlyMarchIncoming() => DirectFriends.Count > 0;

    public bool IsAttackIncoming(Shr.TargetType targetType, bool directlyTargeted)
    {
        foreach (var report in GetIncomingReports(directlyTargeted)[(int)InternalMarchType.Hostile].Values)
            if (report.targetType == targetType) return true;
        return false;
    }

    public bool HasFriendlyMarchOfType(Shr.MarchType marchType)
    {
        foreach (var report in DirectFriends.Values)
            if (report.marchType == marchType) return true;
        return false;
    }

    /// <summary>The countdown to the next attack leaves out an ignored one. Other warnings stay.</summary>
    public void AddToIgnoreList(long marchId)
    {
        // Add returns false for an id that is already ignored, so repeating the call raises no
        // signal. The id cache stays valid, because no table changes.
        if (DirectAttacks.ContainsKey(marchId) && m_ignoredHostileMarchIds.Add(marchId)) ChangedSignal.Dispatch();
    }

    public bool IsIgnored(long marchId) => m_ignoredHostileMarchIds.Contains(marchId);

    /// <summary>In server seconds; 0 for none. Attacks that the player ignores do not count.</summary>
    public long GetEarliestIncomingAttackTime()
    {
        long earliest = 0;
        foreach (var (id, report) in DirectAttacks)
        {
            // An attack that arrives in the current second still counts. At time 1000, arrivals at
            // 990, 1040 and 1020 give 1020, as 990 is over.
            if (IsIgnored(id) || report.arrivalAt < ServerTimeModel.CurrentTime) continue;
            // The 0 means that nothing has been found yet, so the first attack that counts is
            // taken without a comparison.
            if (earliest == 0 || report.arrivalAt < earliest) earliest = report.arrivalAt;
        }
        return earliest;
    }

    /// <summary>
    /// Null for a type without a table; Initialize, Update and Remove then skip the report.
    /// </summary>
    ProtobufDictionary<long, Shr.IncomingReport>? GetTable(Shr.IncomingReport report) =>
        GetInternalMarchType(report.marchType) is var type and not InternalMarchType.Invalid ? GetIncomingReports(report.directlyTargeted)[(int)type] : null;

    void DispatchModelChanged()
    {
        // Set before the dispatch, so a listener that asks for the ids at once gets a fresh list.
        m_isDirty = true;
        ChangedSignal.Dispatch();
    }
}
