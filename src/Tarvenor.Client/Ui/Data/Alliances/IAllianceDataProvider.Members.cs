using Tarvenor.Core;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Alliances;

/// The members of the alliance that was looked at last, by their place in its list. Places that are not loaded yet answer like nobody.
public partial interface IAllianceDataProvider
{
    int GetMemberIndex(int playerId) => -1;
    int GetMemberCount(int allianceId);
    bool IsMemberDataAvailable(int memberIndex);
    /// Empties the list.
    void ResetMembers();

    AllianceMemberData GetMember(int memberIndex);
    UiPlayerInfo GetMemberInfoByIdx(int memberIndex) => UiPlayerInfo.m_null;
    int GetMemberPlayerId(int memberIndex) => -1;
    IntVector2 GetMemberCityPosition(int memberIndex) => new(-1, -1);
    long GetMemberCityId(int memberIndex) => -1;
    string GetCurrentAllianceMemberName(int memberIndex);
    int GetCurrentAllianceMemberVipLevel(int memberIndex) => -1;
    int GetCurrentAllianceMemberId(int memberIndex) => -1;
    long GetCurrentAllianceMemberPower(int memberIndex);
    UiAllianceRank GetCurrentAllianceMemberRank(int memberIndex) => UiAllianceRank.Invalid;
    bool MemberHasActivityData(int memberIndex);
    int GetMemberSecondsSinceLastActivity(int memberIndex);
}
