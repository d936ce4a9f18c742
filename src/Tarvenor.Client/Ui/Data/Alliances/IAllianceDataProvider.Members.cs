using Tarvenor.Core;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Alliances;

/// The members of the alliance that was looked at last, by their place in its list. Places that are not loaded yet answer like nobody.
public partial interface IAllianceDataProvider
{
    int GetMemberIndex(int playerId);
    int GetMemberCount(int allianceId);
    bool IsMemberDataAvailable(int memberIndex);
    /// Empties the list.
    void ResetMembers();

    AllianceMemberData GetMember(int memberIndex);
    UiPlayerInfo GetMemberInfoByIdx(int memberIndex);
    int GetMemberPlayerId(int memberIndex);
    IntVector2 GetMemberCityPosition(int memberIndex);
    long GetMemberCityId(int memberIndex);
    string GetCurrentAllianceMemberName(int memberIndex);
    int GetCurrentAllianceMemberVipLevel(int memberIndex);
    int GetCurrentAllianceMemberId(int memberIndex);
    long GetCurrentAllianceMemberPower(int memberIndex);
    UiAllianceRank GetCurrentAllianceMemberRank(int memberIndex);
    bool MemberHasActivityData(int memberIndex);
    int GetMemberSecondsSinceLastActivity(int memberIndex);
}
