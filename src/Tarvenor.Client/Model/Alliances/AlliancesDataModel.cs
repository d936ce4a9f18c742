/*
 * Keeps the short records and details of alliances by id, and the ids that a search found. Update,
 * UpdateList and Remove change m_alliances and then raise a signal, while the list for access by
 * index is rebuilt only when it is asked for and m_alliancesListDirty is set. Search results are
 * bare ids, to be looked up with GetAllianceInfoById. Initialize sets the player's id and
 * membership, which ResetAllianceList needs to spare the details of his own alliance. ResetSearch
 * and ResetAllianceList raise no signal.
 */
using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Alliances;

/// <summary>All alliances that the player has heard of, their details and members, and who asked to join which.</summary>
public sealed partial class AlliancesDataModel : TvModel
{
    readonly ProtobufDictionary<int, Shr.AllianceInfo> m_alliances;
    readonly ProtobufDictionary<int, Resp.AllianceDetail> m_alliancesDetail;
    readonly List<Shr.AllianceInfo> m_alliancesList = new(64);
    readonly List<int> m_alliancesSearchResultList = new(64);
    /// <summary>
    /// Must be set after each change to m_alliances, or GetAlliancesInfoList goes on returning the
    /// old entries.
    /// </summary>
    bool m_alliancesListDirty = true;
    int m_playerId = -1;

    public AlliancesDataModel()
    {
        m_alliances = new(this, 16);
        m_alliancesDetail = new(this, 16);
        m_allianceMemberStates = new(this, 32);
        m_inviteRequests = new(this, 8);
    }

    [Inject] public AlliancesDataModelChangedSignal AlliancesDataModelChangedSignal { get; set; }
    [Inject] public AlliancesSearchDataModelChangedSignal AlliancesSearchDataModelChangedSignal { get; set; }
    [Inject] public AlliancesDetailDataModelChangedSignal AlliancesDetailDataModelChangedSignal { get; set; }

    /// <param name="allianceId">-1 without an alliance.</param>
    public void Initialize(
        Shr.AllianceRank allianceRank, int inviteRequestCount, int playerId, int allianceId,
        Resp.AllianceDivinePowerDonationLeaderBoardReward? leaderboardReward)
    {
        m_inviteRequestCount = inviteRequestCount;
        m_playerId = playerId;
        SentInviteRequestsInitiallyRequested = false;
        SetMembershipStatus(new() { playerId = playerId, allianceId = allianceId, rank = allianceRank });
        m_leaderBoard.Clear();
        Replace(ref m_leaderBoardReward, leaderboardReward);
    }

    /// <summary>The player has no alliance any more.</summary>
    public void Reset()
    {
        ClearInviteRequests(true);
        ClearLeaderBoards();
        m_allianceMemberStates.Clear();
    }

    public void ResetSearch() => m_alliancesSearchResultList.Clear();

    /// <summary>Forgets all alliances except the details of the player's own, on which buildings and research depend.</summary>
    public void ResetAllianceList()
    {
        m_alliances.Clear();
        // Without a status for the player this is -1, and the details under all other ids go.
        int own = GetAllianceMemberShipStatus(m_playerId)?.allianceId ?? -1;
        // ToArray copies the ids first, because the loop removes entries from the dictionary whose
        // keys it is reading.
        foreach (int id in m_alliancesDetail.Keys.Where(id => id != own).ToArray()) m_alliancesDetail.Remove(id);
        m_alliancesListDirty = true;
    }

    public void Update(Shr.AllianceInfo info)
    {
        Store(info);
        AlliancesDataModelChangedSignal.Dispatch();
    }

    public bool Remove(Shr.AllianceInfo info)
    {
        if (!m_alliances.Remove(info.id))
        {
            // An unknown id changes nothing here, so the message is given up for reuse and no
            // signal is raised.
            RecycleResponseObject(info);
            return false;
        }
        m_alliancesListDirty = true;
        if (m_alliancesSearchResultList.RemoveAll(id => id == info.id) > 0) AlliancesSearchDataModelChangedSignal.Dispatch();
        AlliancesDataModelChangedSignal.Dispatch();
        return true;
    }

    /// <param name="offset">The first results of a search replace those of the last one, of which some may have arrived late.</param>
    public void UpdateList(List<Shr.AllianceInfo> infos, bool isSearchResult, int offset = 0)
    {
        foreach (var info in infos) Store(info);
        if (!isSearchResult)
        {
            AlliancesDataModelChangedSignal.Dispatch();
            return;
        }
        // A page at offset 0 starts afresh, a later one is appended: 20 ids at offset 0 and 20
        // more at offset 20 make 40. The records are stored before the signal, so listeners can
        // look up each new id.
        if (offset == 0) ResetSearch();
        foreach (var info in infos) m_alliancesSearchResultList.Add(info.id);
        AlliancesSearchDataModelChangedSignal.Dispatch();
    }

    public List<Shr.AllianceInfo> GetAlliancesInfoList()
    {
        if (m_alliancesListDirty) m_alliances.RebuildListFromValues(m_alliancesList, ref m_alliancesListDirty);
        // Callers get the model's own list, not a copy, and a later rebuild changes it under them.
        return m_alliancesList;
    }

    public int GetAlliancesCount() => GetAlliancesInfoList().Count;
    /// <summary>
    /// Gives null for a negative index or one past the end.
    /// </summary>
    public Shr.AllianceInfo? GetAllianceInfoByIndex(int index) => GetAlliancesInfoList().ElementAtOrDefault(index);
    public Shr.AllianceInfo? GetAllianceInfoById(int id) => m_alliances.GetValueOrNull(id);
    public List<int> GetAllianceSearchResults() => m_alliancesSearchResultList;

    void Store(Shr.AllianceInfo info)
    {
        m_alliances[info.id] = info;
        m_alliancesListDirty = true;
    }
}
