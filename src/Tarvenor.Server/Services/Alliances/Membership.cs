/*
 * Carries out each change of membership in a fixed order: the alliance features act, the member
 * rows change, and clients are told. Leave and Disband share Remove, which handles one person,
 * while Enter and Leave inform the remaining members through TellOthers. Rights are not checked
 * here, so callers must have done that.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.AlliancePowers;
using static Tarvenor.Proto.Shared.AllianceRank;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Adds and removes the members of alliances, and notifies everybody concerned.</summary>
sealed class Membership(
    AllianceBook alliances, AllianceNews news, InviteBook invites, JoinConflicts conflicts, PlayerBook players, AlliancePowerBook powers,
    IReadOnlyList<IAlliancePart> parts)
{
    public void Enter(long person, AllianceRow alliance, Shr.AllianceRank rank, PushQueue push)
    {
        // Both checks come before any change, so a refused person keeps the old alliance and all
        // open applications.
        if (alliances.MembersOf(alliance.Id).Count >= powers.MostMembers(alliance)) throw AllianceRefusal.Full();
        if (conflicts.Between(person, alliance) is { } conflict) throw conflict;
        // A bot can be moved straight from its old alliance. Leave must run before SetMember,
        // because it looks up the alliance the person is in now.
        if (alliances.Of(person) != null) Leave(person, push);
        // Applications to other alliances end as well. The copy is needed because Remove changes
        // the table being read.
        foreach (var invite in invites.Of(person).ToArray()) invites.Remove(invite, push);
        alliances.SetMember(person, alliance.Id, rank);
        news.TellOwn(person, alliance, push);
        if (players.Exists(person))
            foreach (var part in parts) part.Welcome(person, alliance, push);
        TellOthers(person, alliance, isGone: false, push);
        news.ShowOnMap(person);
    }

    public void Leave(long person, PushQueue push)
    {
        // The person must be in an alliance. It is looked up before Remove, since afterwards the
        // person no longer leads to it.
        var alliance = alliances.Of(person)!;
        Remove(person, alliance, push);
        TellOthers(person, alliance, isGone: true, push);
    }

    public void Dismiss(long person, PushQueue push)
    {
        var alliance = alliances.Of(person)!;
        foreach (var part in parts) part.Dismiss(person, alliance, push);
        Leave(person, push);
    }

    public void SetRank(long person, Shr.AllianceRank rank, long cause, PushQueue push)
    {
        var alliance = alliances.Of(person)!;
        alliances.SetMember(person, alliance.Id, rank);
        news.TellOwn(person, alliance, push, cause);
        // The rank decides which applications a member may answer, so the list is sent again. It
        // is empty if the new rank lacks that right.
        if (players.Exists(person)) push.Save(person, new Shr.InviteRequests { requests = [.. invites.ToAnswerBy(person).Select(invites.Message)] });
        foreach (long other in news.PlayersOf(alliance).Where(other => other != person && other != cause))
            push.Save(other, news.Status(person, alliance, cause));
    }

    public void Disband(AllianceRow alliance, PushQueue push)
    {
        // Applications go first, while InviteBook can still find the alliance's members who have
        // to be told.
        foreach (var invite in invites.To(alliance.Id).ToArray()) invites.Remove(invite, push);
        foreach (var part in parts) part.Close(alliance, push);
        // Uses Remove instead of Leave, so members are not told of each other's departure. For ten
        // players that would be 9 + 8 + ... + 1 = 45 notices.
        foreach (var member in alliances.MembersOf(alliance.Id)) Remove(member.Owner, alliance, push);
        foreach (var part in parts) part.Disband(alliance, push);
        alliances.Remove(alliance);
    }

    /// <summary>Removes a player who restarts the game. A leader is replaced by the next member in rank.</summary>
    public void Abandon(long person, PushQueue push)
    {
        foreach (var invite in invites.Of(person).ToArray()) invites.Remove(invite, push);
        if (alliances.MemberOf(person) is not { } member) return;
        var heir = alliances.MembersOf(member.AllianceId).FirstOrDefault(other => other.Owner != person);
        if (heir == null) Disband(alliances.Find(member.AllianceId)!, push);
        else
        {
            // The heir is promoted before the leader leaves, so the alliance is not left without a
            // leader for code that looks one up.
            if (member.Rank == AllianceRank_LEADER) SetRank(heir.Owner, AllianceRank_LEADER, cause: 0, push);
            Leave(person, push);
        }
    }

    void Remove(long person, AllianceRow alliance, PushQueue push)
    {
        // The features run while the person is still a member. The player's record is sent after
        // the removal, so that it shows no alliance.
        foreach (var part in parts) part.Leave(person, alliance, push);
        alliances.RemoveMember(person);
        if (players.Exists(person)) push.Save(person, players.Info(person));
        news.ShowOnMap(person);
    }

    void TellOthers(long person, AllianceRow alliance, bool isGone, PushQueue push)
    {
        var info = alliances.Info(alliance);
        var status = news.Status(person, alliance);
        foreach (long other in news.PlayersOf(alliance).Where(other => other != person))
        {
            push.Save(other, info);
            if (isGone) push.Delete(other, status);
            else push.Save(other, status);
        }
    }
}
