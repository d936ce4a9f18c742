/*
 * Decides what the player may do by finding their rank and then checking the permission in one of
 * two ways. Permissions with a namesake in AllianceAction are judged by AllianceRights.May, which
 * also gets the target's rank; the rest are settled by a switch. Both apply only within the
 * player's own alliance. Join requests are read from AlliancesDataModel.
 */
using Tarvenor.Rules.Alliances;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Alliances;

/// <summary>What the player's rank allows, and the requests to join.</summary>
public sealed partial class AllianceDataProvider
{
    /// <summary>The permissions that the server checks by rank. Both enumerations use the same names.</summary>
    static readonly Dictionary<UiAlliancePermission, AllianceAction> s_actions = Enum.GetValues<UiAlliancePermission>()
        .Where(permission => Enum.IsDefined(typeof(AllianceAction), permission.ToString()))
        .ToDictionary(permission => permission, permission => Enum.Parse<AllianceAction>(permission.ToString()));

    /// <summary>The rank may be known from three sources, of which the player's own status is the newest.</summary>
    public UiAllianceRank GetOwnRank()
    {
        if (PlayerModel.PlayerInfo is not { id: var id } player) return UiAllianceRank.Invalid;
        var rank = AlliancesDataModel.GetPlayerRank(id);
        // The member list is asked only while the player info names an alliance, so an old list
        // gives no rank to a player who has left.
        if (rank == UiAllianceRank.Invalid && player.alliance != null) rank = GetCurrentAllianceMemberRank(GetMemberIndex(id));
        // As a last resort, the owner of the current alliance counts as its leader although
        // neither source gave a rank.
        return rank == UiAllianceRank.Invalid && GetCurrentAllianceOwnerId() == id ? UiAllianceRank.Leader : rank;
    }

    public bool HasPermission(UiAlliancePermission permission) => HasPermission(permission, targetMemberIndex: -1, GetAllianceId());

    public bool HasPermission(UiAlliancePermission permission, int targetMemberIndex, int allianceId)
    {
        var rank = GetOwnRank();
        if (rank == UiAllianceRank.Invalid || allianceId != PlayerModel.AllianceId) return false;
        if (s_actions.TryGetValue(permission, out var action))
            return AllianceRights.May(UiEnumHelper.Convert(rank), action, UiEnumHelper.Convert(GetCurrentAllianceMemberRank(targetMemberIndex)));
        // Reached only by permissions without a namesake in AllianceAction. Resources can go to
        // anyone but the player, and a permission not listed here is refused.
        return permission switch
        {
            UiAlliancePermission.SendResources => GetCurrentAllianceMemberId(targetMemberIndex) != PlayerModel.PlayerInfo?.id,
            UiAlliancePermission.ViewMemberInfo or UiAlliancePermission.AttackAllianceBuilding => true,
            _ => false,
        };
    }

    public bool CanRequestJoin(int allianceId) =>
        !IsPartOfAlliance() && AlliancesDataModel.GetJoinRequests().All(request => request?.allianceId != allianceId);

    /// <summary>
    /// Unlike CanRequestJoin, which any request to the alliance blocks, this counts only requests
    /// by the player. While PlayerInfo is null, no request matches.
    /// </summary>
    public bool HasAppliedTo(int allianceId) => AlliancesDataModel.GetJoinRequests()
        .Any(request => request?.allianceId == allianceId && request.player is { id: var id } && id == PlayerModel.PlayerInfo?.id);

    public int GetJoinRequestCount() => AlliancesDataModel.GetJoinRequestCount();
    public bool HasJoinRequest(long requestId) => AlliancesDataModel.GetJoinRequestById(requestId) != null;

    public JoinRequestData GetJoinRequest(int index) => AlliancesDataModel.GetJoinRequest(index) is { player: var player } request
        ? new()
        {
            m_id = request.id,
            m_name = player?.name,
            m_power = player?.power ?? 0,
            m_avatar = player?.avatar ?? 0,
            m_vipLevel = player?.vipLevel ?? 0,
        }
        : new();
}
