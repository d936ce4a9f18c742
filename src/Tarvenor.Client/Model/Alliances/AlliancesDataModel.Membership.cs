/*
 * Records the alliance status of players by their id and announces joins and rank changes.
 * UpdateMembershipStatus compares a new status with the stored one, stores it through
 * SetMembershipStatus and then picks at most one announcement. SetMember writes to the same
 * dictionary, so a loaded page of members also makes players known here.
 */
using Tarvenor.Core;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Alliances;

/// <summary>The alliance and rank of each player that the server has told about.</summary>
public sealed partial class AlliancesDataModel
{
    readonly ProtobufDictionary<int, Resp.AllianceMembershipStatus> m_allianceMemberStates;

    [Inject] public AllianceJoinedSignal AllianceJoinedSignal { get; set; }
    [Inject] public AllianceOwnPlayerRankChangeSignal AllianceOwnPlayerRankChangeSignal { get; set; }
    [Inject] public AllianceOtherPlayerRankChangeSignal AllianceOtherPlayerRankChangeSignal { get; set; }

    public void SetMembershipStatus(Resp.AllianceMembershipStatus status)
    {
        m_allianceMemberStates[status.playerId] = status;
        // Keeps the loaded member list in step. A player who is not in it has index -1, which
        // yields null.
        if (GetCurrentAllianceMember(GetMemberIndex(status.playerId)) is { } member) member.rank = status.rank;
        AlliancesDataModelChangedSignal.Dispatch();
    }

    /// <summary>Stores the status, and tells whether the player has joined an alliance or somebody's rank has changed.
    /// Ranks that others gave to others are not announced.</summary>
    public void UpdateMembershipStatus(Resp.AllianceMembershipStatus status)
    {
        // These values must be taken before SetMembershipStatus overwrites the old status.
        bool isOwn = status.playerId == m_playerId;
        bool isAlone = !m_allianceMemberStates.ContainsKey(m_playerId) || m_allianceMemberStates.Count == 1;
        bool isKnown = m_allianceMemberStates.ContainsKey(status.playerId);
        var oldRank = GetPlayerRank(status.playerId);
        SetMembershipStatus(status);

        bool isPromoted = UiEnumHelper.Convert(status.rank) > oldRank;
        // A first status for the player finds no old rank, so it counts as joining rather than as
        // a promotion.
        if (isOwn && isAlone && oldRank == UiAllianceRank.Invalid) AllianceJoinedSignal.Dispatch(status.allianceId);
        else if (isOwn && isKnown) AllianceOwnPlayerRankChangeSignal.Dispatch(isPromoted);
        else if (!isOwn && isKnown && status.lastAlteredBy?.id == m_playerId) AllianceOtherPlayerRankChangeSignal.Dispatch(isPromoted, status.playerId);
    }

    public void RemoveMembershipStatus(Resp.AllianceMembershipStatus status)
    {
        // Only the status goes; the loaded member list keeps its entry.
        if (m_allianceMemberStates.Remove(status.playerId)) AlliancesDataModelChangedSignal.Dispatch();
    }

    public Resp.AllianceMembershipStatus? GetAllianceMemberShipStatus(int playerId) => m_allianceMemberStates.GetValueOrNull(playerId);

    /// <summary>
    /// Invalid also stands for a player without a stored status.
    /// </summary>
    public UiAllianceRank GetPlayerRank(int playerId) =>
        GetAllianceMemberShipStatus(playerId) is { } status ? UiEnumHelper.Convert(status.rank) : UiAllianceRank.Invalid;
}
