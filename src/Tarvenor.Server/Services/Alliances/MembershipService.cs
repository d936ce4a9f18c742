/*
 * Handles how players join, apply to and leave alliances, and how applications are answered by
 * members, by bot leaders or by opening the alliance. Every accepted person passes through LetIn,
 * which relies on Membership.Enter for the limits and adds the gifts for a first alliance. When a
 * place or an application is freed, BotApplicants is asked whether bots should fill the gap.
 */
using Tarvenor.Rules.Alliances;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.AlliancePowers;
using Tarvenor.Server.Services.Chats;
using Tarvenor.Server.Services.Rewards;
using Tarvenor.Server.Services.Stats;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.AllianceRank;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Handles requests to join, to apply and to leave.</summary>
[GameService("alliance")]
sealed class MembershipService(
    AllianceBook alliances, AllianceGate gate, InviteBook invites, JoinConflicts conflicts, Membership membership, BotApplicants applicants, AllianceChat chat,
    AlliancePowerBook powers, StatBook stats, RewardBook rewards, StaticDataBook definitions)
{
    /// <summary>
    /// Counts open applications only: with nine open a tenth is accepted, with ten open the next is
    /// refused.
    /// </summary>
    const int MOST_REQUESTS = 10;

    /// <summary>An alliance that opens to everybody answers all who wait.</summary>
    [Method("management/joinmode")]
    Answer SetJoinMode(long player, Req.JoinMode request, PushQueue push)
    {
        var alliance = gate.Own(player, AllianceAction.EditJoinType);
        if (request.joinMode == Shr.AllianceJoinMode.AllianceJoinMode_INVALID) throw Refusal.WrongState();
        alliances.Edit(alliance).IsLocked = request.joinMode == Shr.AllianceJoinMode.AllianceJoinMode_LOCKED;
        // Runs whenever the request leaves the alliance open, even if it was open before. The copy
        // is needed because each answer removes applications from the table.
        if (!alliance.IsLocked)
            foreach (var invite in invites.To(alliance.Id).ToArray()) AnswerBySituation(invite, alliance, push);
        applicants.Attract(alliance);
        return alliances.Info(alliance);
    }

    [Method("membership/join")]
    Answer Join(long player, Req.Alliance request, PushQueue push)
    {
        var alliance = Wished(player, request.id);
        if (alliance.IsLocked) throw Refusal.WrongState();
        // A full alliance or a conflict is refused inside Membership.Enter, before anything
        // changes.
        LetIn(player, alliance, push);
        return alliances.Info(alliance);
    }

    [Method("membership/request_invite")]
    Answer Apply(long player, Req.Alliance request, PushQueue push)
    {
        var alliance = Wished(player, request.id);
        // Refuses a conflict that exists now. It is checked again when the application is
        // answered, since an army may have set out in the meantime.
        if (conflicts.Between(player, alliance) is { } conflict) throw conflict;
        var sent = invites.Of(player).ToList();
        if (sent.Exists(invite => invite.AllianceId == alliance.Id)) throw Refusal.WrongState();
        if (sent.Count >= MOST_REQUESTS) throw Refusal.LimitReached();
        var invite = invites.Add(player, alliance, push);
        // Plans an answer after 60 seconds if a bot leads the alliance; otherwise the application
        // waits for a member.
        applicants.AskBotLeader(invite);
        return invites.Message(invite);
    }

    [Method("membership/leave")]
    Answer Leave(long player, PushQueue push)
    {
        var alliance = gate.Own(player, AllianceAction.LeaveAlliance);
        // The farewell is sent while the player still belongs to the alliance. Attract follows the
        // departure, because it counts the members who are left.
        chat.SayFarewell(player, alliance, push);
        membership.Leave(player, push);
        applicants.Attract(alliance);
        return Answer.Ack;
    }

    [Method("membership/accept_invite")]
    Answer Accept(long player, Shr.InviteRequest request, PushQueue push)
    {
        var invite = ToAnswer(player, request.id);
        var alliance = gate.Own(player);
        // Enter removes the application along with the person's others, so none is removed here.
        // If Enter refuses, the application stays open and can be accepted later.
        LetIn(invite.Owner, alliance, push);
        return Answer.Ack;
    }

    [Method("membership/decline_invite")]
    Answer Decline(long player, Shr.InviteRequest request, PushQueue push)
    {
        invites.Remove(ToAnswer(player, request.id), push);
        // Open applications count towards the size at which bots stop coming, so declining one can
        // make room for another bot.
        applicants.Attract(gate.Own(player));
        return Answer.Ack;
    }

    [Method("management/requests")]
    Answer ListRequests(long player) => new Shr.InviteRequests { requests = [.. invites.ToAnswerBy(player).Select(invites.Message)] };

    [Method("membership/sent_requests")]
    Answer ListSentRequests(long player) => new Shr.InviteRequests { requests = [.. invites.Of(player).Select(invites.Message)] };

    /// <summary>Executes the delayed answer of a bot leader to an application.</summary>
    [Job(BotApplicants.ANSWER_JOB)]
    void AnswerOfBot(JobRow job, PushQueue push)
    {
        // The applicant may have joined elsewhere or been declined since the job was planned, or
        // the alliance may have ended. Then there is nothing left to answer.
        if (invites.Find(long.Parse(job.Target)) is not { } invite || alliances.Find(invite.AllianceId) is not { } alliance) return;
        AnswerBySituation(invite, alliance, push);
    }

    /// <summary>Lets the applicant in if there is room and no conflict; otherwise declines.</summary>
    void AnswerBySituation(InviteRow invite, AllianceRow alliance, PushQueue push)
    {
        // Repeats the two checks of Membership.Enter, which would throw. Here one applicant who
        // does not fit must not stop the answers to the others, so the application is removed
        // instead.
        bool isWelcome = alliances.MembersOf(alliance.Id).Count < powers.MostMembers(alliance) && conflicts.Between(invite.Owner, alliance) == null;
        if (isWelcome) LetIn(invite.Owner, alliance, push);
        else invites.Remove(invite, push);
    }

    /// <summary>Adds the member. Players receive gifts for their first alliance.</summary>
    void LetIn(long person, AllianceRow alliance, PushQueue push)
    {
        // Entering comes first, so a refusal gives no gifts and counts nothing. Bots return before
        // the statistics and rewards.
        membership.Enter(person, alliance, AllianceRank_RANK_1, push);
        if (alliances.IsBot(person)) return;
        // The counter is raised only after this test, so the first entry finds 0 and later ones
        // find 1 or more. Founding an alliance does not pass through here, so it neither counts
        // nor brings gifts.
        if (stats.Value(person, StatNames.ALLIANCES_JOINED) == 0)
        {
            rewards.Give(person, definitions.Data.allianceJoinRewards, push);
            push.Save(person, new Resp.AllianceJoinRewards { rewards = definitions.Data.allianceJoinRewards });
        }
        stats.Add(person, StatNames.ALLIANCES_JOINED);
    }

    /// <summary>
    /// Shared by Join and Apply: a player who is already in an alliance is refused, whatever the
    /// id.
    /// </summary>
    AllianceRow Wished(long player, int id)
    {
        if (alliances.Of(player) != null) throw Refusal.WrongState();
        return alliances.Find(id) ?? throw AllianceRefusal.Gone();
    }

    /// <summary>
    /// Searches only the applications to the player's own alliance, so the id of one sent to
    /// another alliance is refused as unknown.
    /// </summary>
    InviteRow ToAnswer(long player, long id)
    {
        gate.Own(player, AllianceAction.ProcessInviteRequests);
        return invites.ToAnswerBy(player).Find(invite => invite.Id == id) ?? throw Refusal.UnknownId();
    }
}
