using Tarvenor.Rules.Alliances;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Alliances;

/// Checks the permissions of players in their own alliance. It never grants access to another one.
sealed class AllianceGate(AllianceBook alliances)
{
    /// Refuses players without alliance.
    public AllianceRow Own(long player) => alliances.Of(player) ?? throw Refusal.NotAllowed();

    public AllianceRow Own(long player, AllianceAction action) =>
        AllianceRights.May(alliances.RankOf(player), action) ? Own(player) : throw Refusal.NotAllowed();

    /// Returns a member of the player's own alliance. Refuses if the player's rank does not permit the action on that member.
    public MemberRow Ally(long player, long other, AllianceAction action)
    {
        var alliance = Own(player);
        var ally = alliances.MemberOf(other) is { } member && member.AllianceId == alliance.Id ? member : throw Refusal.UnknownId();
        return other != player && AllianceRights.May(alliances.RankOf(player), action, ally.Rank) ? ally : throw Refusal.NotAllowed();
    }
}
