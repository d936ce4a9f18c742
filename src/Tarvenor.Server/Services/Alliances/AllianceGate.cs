using Tarvenor.Rules.Alliances;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Alliances;

/// Checks what a player may do in the own alliance. Nothing here lets anybody act in another one.
sealed class AllianceGate(AllianceBook alliances)
{
    /// Refuses players without alliance.
    public AllianceRow Own(long player) => alliances.Of(player) ?? throw Refusal.NotAllowed();

    public AllianceRow Own(long player, AllianceAction action) =>
        AllianceRights.May(alliances.RankOf(player), action) ? Own(player) : throw Refusal.NotAllowed();

    /// A member of the player's own alliance on whom the player's rank allows this.
    public MemberRow Ally(long player, long other, AllianceAction action)
    {
        var alliance = Own(player);
        var ally = alliances.MemberOf(other) is { } member && member.AllianceId == alliance.Id ? member : throw Refusal.UnknownId();
        return other != player && AllianceRights.May(alliances.RankOf(player), action, ally.Rank) ? ally : throw Refusal.NotAllowed();
    }
}
