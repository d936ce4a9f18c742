/*
 * Reads one member at a time by index from the list in AlliancesDataModel. Member fetches the
 * entry and Player the player's info inside it; either may be null, so the getters fall back to
 * values that mark missing data, such as -1, an empty name or Invalid. An index belongs to the
 * list now loaded, so look it up again with GetMemberIndex after the list has changed.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Alliances;

/// <summary>The members of the alliance whose list was loaded last.</summary>
public sealed partial class AllianceDataProvider
{
    public int GetMemberIndex(int playerId) => AlliancesDataModel.GetMemberIndex(playerId);
    public int GetMemberCount(int allianceId) => AlliancesDataModel.GetCurrentAllianceMemberCount();
    /// <summary>
    /// True as soon as the entry exists, even if its player info is null; GetMember would then
    /// still return an empty record.
    /// </summary>
    public bool IsMemberDataAvailable(int memberIndex) => Member(memberIndex) != null;
    public void ResetMembers() => AlliancesDataModel.ResetMembers();

    public AllianceMemberData GetMember(int memberIndex) => Member(memberIndex) is { member: { } player } member
        ? new()
        {
            m_id = player.id,
            m_name = player.name,
            m_power = player.power,
            m_rank = UiEnumHelper.Convert(member.rank),
            m_avatar = player.avatar,
            m_palaceLevel = player.palaceLevel,
            m_vipLevel = player.vipLevel,
        }
        : new();

    public UiPlayerInfo GetMemberInfoByIdx(int memberIndex) => Player(memberIndex) is { } player ? new(player) : UiPlayerInfo.m_null;
    public int GetMemberPlayerId(int memberIndex) => GetCurrentAllianceMemberId(memberIndex);
    public IntVector2 GetMemberCityPosition(int memberIndex) => Member(memberIndex)?.coordinates is { } tile ? new(tile.x, tile.y) : new(-1, -1);
    public long GetMemberCityId(int memberIndex) => Member(memberIndex)?.cityId ?? -1;
    public string GetCurrentAllianceMemberName(int memberIndex) => Player(memberIndex)?.name ?? "";
    public int GetCurrentAllianceMemberVipLevel(int memberIndex) => Player(memberIndex)?.vipLevel ?? -1;
    public int GetCurrentAllianceMemberId(int memberIndex) => Player(memberIndex)?.id ?? -1;
    public long GetCurrentAllianceMemberPower(int memberIndex) => Player(memberIndex)?.power ?? 0;
    public UiAllianceRank GetCurrentAllianceMemberRank(int memberIndex) =>
        Member(memberIndex) is { } member ? UiEnumHelper.Convert(member.rank) : UiAllianceRank.Invalid;

    public bool MemberHasActivityData(int memberIndex) => Member(memberIndex)?.lastActiveAt > 0;
    /// <summary>
    /// A result of 0 means either active just now or no data, and MemberHasActivityData tells the
    /// two apart. That check also proves that Member is not null, and the clamp absorbs a
    /// lastActiveAt ahead of the server time.
    /// </summary>
    public int GetMemberSecondsSinceLastActivity(int memberIndex) =>
        MemberHasActivityData(memberIndex) ? (int)Math.Clamp(ServerTime.CurrentTime - Member(memberIndex)!.lastActiveAt, 0, int.MaxValue) : 0;

    Resp.AllianceMember? Member(int index) => AlliancesDataModel.GetCurrentAllianceMember(index);
    Shr.PlayerInfo? Player(int index) => Member(index)?.member;
}
