/*
 * Stores applications as rows owned by the applicant and keeps the clients of those who may answer
 * up to date. Who may answer is worked out from the members' current ranks at each change and not
 * stored.
 */
using Tarvenor.Rules.Alliances;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Applications to join alliances. Changes are sent to the applicant and to all members who may answer.</summary>
sealed class InviteBook(World world, AllianceBook alliances, AllianceNews news) : IPlayerPart
{
    public IEnumerable<InviteRow> Of(long applicant) => world.Table<InviteRow>().Of(applicant);
    public IEnumerable<InviteRow> To(int alliance) => world.Table<InviteRow>().All.Where(invite => invite.AllianceId == alliance);
    public InviteRow? Find(long id) => world.Table<InviteRow>().All.FirstOrDefault(invite => invite.Id == id);

    /// <summary>
    /// The new id is both the row's key and its Id. The applicant is not told here; a player
    /// receives the message as the answer to the request.
    /// </summary>
    public InviteRow Add(long applicant, AllianceRow alliance, PushQueue push)
    {
        long id = world.NextId();
        var invite = world.Table<InviteRow>().Add(applicant, id, new() { Id = id, AllianceId = alliance.Id });
        foreach (long player in Readers(invite)) push.Save(player, Message(invite));
        return invite;
    }

    public void Remove(InviteRow invite, PushQueue push)
    {
        world.Table<InviteRow>().Remove(invite);
        // Readers are found through the alliance, so applications have to be removed before their
        // alliance is. Otherwise only the applicant would hear of it.
        foreach (long player in Readers(invite).Append(invite.Owner)) push.Delete(player, Message(invite));
    }

    public Shr.InviteRequest Message(InviteRow invite) => new() { id = invite.Id, allianceId = invite.AllianceId, player = news.Info(invite.Owner) };

    /// <summary>The applications that this member may answer.</summary>
    public List<InviteRow> ToAnswerBy(long player) =>
        alliances.MemberOf(player) is { } member && AllianceRights.May(member.Rank, AllianceAction.ProcessInviteRequests) ? [.. To(member.AllianceId)] : [];

    public void Tell(long player, Resp.DynamicStartupData state)
    {
        state.allianceRank = alliances.RankOf(player);
        state.openInvitationsCount = new() { count = ToAnswerBy(player).Count };
    }

    /// <summary>
    /// Bots are left out, and the list is empty if the alliance no longer exists.
    /// </summary>
    List<long> Readers(InviteRow invite) =>
        alliances.Find(invite.AllianceId) is { } alliance ? news.PlayersWho(alliance, AllianceAction.ProcessInviteRequests) : [];
}
