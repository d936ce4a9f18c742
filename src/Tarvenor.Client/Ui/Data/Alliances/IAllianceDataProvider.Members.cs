using Tarvenor.Core;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Alliances;

/// <summary>The members of the alliance that was looked at last, by their place in its list. Places that are not loaded yet answer like nobody.</summary>
public partial interface IAllianceDataProvider
{
    int GetMemberIndex(int playerId);
    int GetMemberCount(int allianceId);
    bool IsMemberDataAvailable(int memberIndex);
    /// <summary>Empties the list.</summary>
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
