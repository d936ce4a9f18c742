namespace Tarvenor.Model.Alliances;

/// <summary>The members of the alliance whose list was loaded last, in the server's order. Places that are not loaded yet are empty.</summary>
public sealed partial class AlliancesDataModel
{
    /// <summary>No alliance is as large; an offset beyond it is wrong.</summary>
    const int MAX_LIST_LENGTH = 1_000_000;

    readonly List<Resp.AllianceMember?> m_currentAllianceMembers = new(4);
    readonly Dictionary<int, int> m_memberIdToIndex = new(4);

    [Inject] public AlliancesMembersDataModelChangedSignal AlliancesMembersDataModelChangedSignal { get; set; }

    public void ResetMembers()
    {
        m_currentAllianceMembers.Clear();
        m_memberIdToIndex.Clear();
    }

    /// <param name="offset">The place of the page's first member in the whole list.</param>
    public void AddMembers(List<Resp.AllianceMember> members, int offset)
    {
        if (members.Count == 0 || offset < 0 || offset > MAX_LIST_LENGTH - members.Count) return;
        for (int i = 0; i < members.Count; i++) SetMember(offset + i, members[i]);
        if (members[0].member?.alliance is { memberCount: > 0 } alliance) CutMembers(Math.Max(alliance.memberCount, offset + members.Count));
        AlliancesMembersDataModelChangedSignal.Dispatch();
    }

    public int GetCurrentAllianceMemberCount() => m_currentAllianceMembers.Count;
    public Resp.AllianceMember? GetCurrentAllianceMember(int index) => m_currentAllianceMembers.ElementAtOrDefault(index);
    public int GetMemberIndex(int playerId) => m_memberIdToIndex.GetValueOrDefault(playerId, -1);

    void SetMember(int index, Resp.AllianceMember member)
    {
        while (m_currentAllianceMembers.Count <= index) m_currentAllianceMembers.Add(null);
        ForgetIndex(index);
        m_currentAllianceMembers[index] = member;
        if (member.member is not { } player) return;
        m_memberIdToIndex[player.id] = index;

        if (!m_allianceMemberStates.TryGetValue(player.id, out var status)) m_allianceMemberStates[player.id] = status = new();
        status.playerId = player.id;
        status.rank = member.rank;
        status.allianceId = player.alliance?.id ?? -1;
    }

    /// <summary>The alliance has fewer members than when the end of the list was loaded.</summary>
    void CutMembers(int count)
    {
        for (int i = m_currentAllianceMembers.Count - 1; i >= count; i--)
        {
            ForgetIndex(i);
            m_currentAllianceMembers.RemoveAt(i);
        }
    }

    /// <summary>Does nothing if the player has already been found at another place.</summary>
    void ForgetIndex(int index)
    {
        if (m_currentAllianceMembers[index]?.member is { } player && GetMemberIndex(player.id) == index) m_memberIdToIndex.Remove(player.id);
    }
}
