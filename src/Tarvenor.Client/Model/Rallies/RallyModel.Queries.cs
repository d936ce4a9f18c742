/*
 * Answers questions about the rallies, details and war groups that RallyModel stores, without
 * changing them or dispatching signals. Most lookups scan m_rallies, while those by rally id go
 * straight to a table. Methods that take a list of ids empty it first and then fill it, so a
 * caller can reuse one list.
 */
using Tarvenor.Rules;

namespace Tarvenor.Model.Rallies;

/// <summary>Finds rallies. Where several fit, the first one in the order of their arrival is meant.</summary>
public sealed partial class RallyModel
{
    /// <summary>
    /// Evaluated anew on each enumeration, so it reflects the current rallies.
    /// </summary>
    IEnumerable<Resp.RallyInfo> PvPRallies => m_rallies.Values.Where(rally => WarMarches.IsWarRally(rally.targetType));

    public int GetRallyCount() => m_rallies.Count;
    /// <summary>
    /// With 5 rallies of which 2 are seen, the result is 3. This relies on seen ids belonging to
    /// stored rallies, which is why Initialize and Remove also prune m_seenRallies.
    /// </summary>
    public int GetUnseenRallyCount() => m_rallies.Count - m_seenRallies.Count;

    public Resp.RallyInfo? Get(long rallyId) => m_rallies.GetValueOrNull(rallyId);

    /// <param name="targetChildId">Below 1 for any.</param>
    public Resp.RallyInfo? Get(long targetId, long targetChildId) =>
        m_rallies.Values.FirstOrDefault(rally => rally.targetId == targetId && (targetChildId < 1 || rally.targetChildId == targetChildId));

    /// <summary>
    /// Goes by participantPlayerIds, whereas IsPlayerPartOfRally looks at the initiator and the
    /// participants' player data.
    /// </summary>
    public List<Resp.RallyInfo> GetByPlayer(int playerId) => [.. m_rallies.Values.Where(rally => rally.participantPlayerIds.Contains(playerId))];

    /// <summary>
    /// Matches only the initiator's march; a rally without an initiator never matches.
    /// </summary>
    public Resp.RallyInfo? GetRallyInfoByInitializedMarchId(long marchId) => m_rallies.Values.FirstOrDefault(rally => rally.initiator?.marchId == marchId);

    public Resp.RallyInfo? GetRallyThatContainsMarchId(long marchId) => m_rallies.Values.FirstOrDefault(
        rally => rally.initiator?.marchId == marchId || rally.participants.Exists(participant => participant.marchId == marchId));

    public void GetRallyIds(List<long> rallyIds)
    {
        rallyIds.Clear();
        rallyIds.AddRange(m_rallies.Keys);
    }

    public Resp.RallyDetail? GetRallyDetail(long rallyId) => m_rallyDetails.GetValueOrNull(rallyId);
    public bool HasRallyDetail(long rallyId) => m_rallyDetails.ContainsKey(rallyId);
    public bool HasAnyRallyDetail() => m_rallyDetails.Count > 0;

    public void GetAllUnknownRallyDetailIds(List<long> rallyIds)
    {
        rallyIds.Clear();
        // With rallies 7, 8 and 9 and details only for 8, the list becomes 7 and 9.
        rallyIds.AddRange(m_rallies.Keys.Where(id => !HasRallyDetail(id)));
    }

    /// <summary>As the one who called the rally, or as one who has joined it.</summary>
    public static bool IsPlayerPartOfRally(Resp.RallyInfo rally, int playerId) =>
        rally.initiator?.playerInfo?.id == playerId || rally.participants.Exists(participant => participant.playerInfo?.id == playerId);

    public bool IsPlayerPartOfAnyRally(int playerId) => m_rallies.Values.Any(rally => IsPlayerPartOfRally(rally, playerId));
    public bool IsPlayerPartOfAnyPvPRally(int playerId) => PvPRallies.Any(rally => IsPlayerPartOfRally(rally, playerId));

    public void GetPlayerParticipatingPvPRallyIds(int playerId, List<long> rallyIds)
    {
        rallyIds.Clear();
        rallyIds.AddRange(PvPRallies.Where(rally => IsPlayerPartOfRally(rally, playerId)).Select(rally => rally.id));
    }

    /// <summary>
    /// This is the live list, not a copy, so it must not be enumerated while rallies are stored or
    /// removed.
    /// </summary>
    public IReadOnlyList<AllianceWarInfo> GetRallyWarInfos() => m_warInfos;

    public bool TryGetRallyWarInfo(long targetId, out AllianceWarInfo? warInfo)
    {
        // Single rallies on one target have an entry each; only the first of them is found.
        warInfo = m_warInfos.Find(war => war.TargetId == targetId);
        return warInfo != null;
    }
}
