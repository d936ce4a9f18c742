/*
 * Lets a member promote, demote, dismiss or hand the leadership to another member. Each handler
 * first passes the other player and the action to the gate and works on the member it returns, so
 * the gate is asked before anything changes. Membership then makes the change, and news builds the
 * status message that reports a new rank.
 */
using Tarvenor.Rules.Alliances;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.AllianceRank;
using static Tarvenor.Rules.Alliances.AllianceAction;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Actions of members on other members.</summary>
[GameService("alliance")]
sealed class RankService(
    AllianceBook alliances, AllianceGate gate, AllianceNews news, AllianceDetails details, Membership membership, AllianceLetters letters,
    BotApplicants applicants, StaticDataBook definitions)
{
    [Method("management/promote")]
    Answer RaiseRank(long player, Shr.PlayerInfo request, PushQueue push) => Move(player, request.id, Promote, 1, push);

    [Method("management/demote")]
    Answer LowerRank(long player, Shr.PlayerInfo request, PushQueue push) => Move(player, request.id, Demote, -1, push);

    /// <summary>The former leader becomes a member of the council.</summary>
    [Method("management/transfer_leadership")]
    Answer HandOver(long player, Shr.PlayerInfo request, PushQueue push)
    {
        var heir = gate.Ally(player, request.id, TransferLeadership);
        membership.SetRank(heir.Owner, AllianceRank_LEADER, player, push);
        membership.SetRank(player, AllianceRank_COUNCIL, player, push);
        // The answer carries the alliance details here, so the heir's status goes to the player
        // through the push queue; Move returns such a message directly.
        push.Save(player, news.Status(heir.Owner, alliances.Of(player)!, player));
        return details.Message(alliances.Of(player)!, player);
    }

    [Method("management/kick")]
    Answer Dismiss(long player, Req.Kick request, PushQueue push)
    {
        var member = gate.Ally(player, request.playerId, Kick);
        string words = AllianceTexts.ReadText(request.kickMessage, definitions.Data.maximumAllianceKickMessageLength);
        // Looked up before the dismissal, and used after it for the letter, the applicants and the
        // answer.
        var alliance = gate.Own(player);
        membership.Dismiss(member.Owner, push);
        letters.TellDismissed(member.Owner, alliance, player, words, push);
        applicants.Attract(alliance);
        return alliances.Info(alliance);
    }

    Answer Move(long player, long other, AllianceAction action, int steps, PushQueue push)
    {
        var ally = gate.Ally(player, other, action);
        // The new rank is counted from the member's present one, with 1 as a step up and -1 as a
        // step down.
        membership.SetRank(ally.Owner, AllianceRights.Next(ally.Rank, steps), player, push);
        return news.Status(ally.Owner, alliances.Of(player)!, player);
    }
}
