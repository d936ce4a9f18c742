using Tarvenor.Rules.Alliances;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Checks the permissions of players in their own alliance. It never grants access to another one.</summary>
sealed class AllianceGate(AllianceBook alliances)
{
    /// <summary>Refuses players without alliance.</summary>
    public AllianceRow Own(long player) => alliances.Of(player) ?? throw Refusal.NotAllowed();

    public AllianceRow Own(long player, AllianceAction action)
    {
        var alliance = Own(player);
        return AllianceRights.May(alliances.RankOf(player), action) ? alliance : throw AllianceRefusal.RankTooLow();
    }

    /// <summary>Returns a member of the player's own alliance. Refuses if the player's rank does not permit the action on that member.</summary>
    public MemberRow Ally(long player, long other, AllianceAction action)
    {
        var alliance = Own(player);
        var ally = alliances.MemberOf(other) is { } member && member.AllianceId == alliance.Id ? member : throw Refusal.UnknownId();
        return other != player && AllianceRights.May(alliances.RankOf(player), action, ally.Rank) ? ally : throw AllianceRefusal.RankTooLow();
    }
}
