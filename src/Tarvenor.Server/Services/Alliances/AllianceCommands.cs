/*
 * Lets a developer fill an alliance with bots, move the player's own rank by one step, and add
 * alliance experience. Fill creates the alliance if necessary; the other commands refuse a player
 * without one. Changes of members and ranks go through Membership, with AllianceBook used to read
 * the state before and after.
 */
using Tarvenor.Rules.Alliances;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.AlliancePowers;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;
using static Tarvenor.Proto.Shared.AllianceRank;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Developer commands for alliances.</summary>
[DeveloperCommands]
sealed class AllianceCommands(
    World world, AllianceBook alliances, JoinConflicts conflicts, Membership membership, AlliancePowerBook powers, BotPopulation bots, AllianceGate gate)
{
    /// <summary>Lets bots join until the player's alliance has the given number of members, nearest bots first.
    /// Creates an alliance if the player has none.</summary>
    [Method("alliance/fill")]
    Answer Fill(long player, Req.GenericMessage request, PushQueue push)
    {
        if (alliances.Of(player) is not { } alliance)
        {
            alliance = alliances.Add($"Alliance-{world.Meta.LastAlliance + 1}", $"A{world.Meta.LastAlliance + 1}");
            membership.Enter(player, alliance, AllianceRank_LEADER, push);
        }
        // Counted after the player has entered a new alliance, so the player is included. A target
        // of 30 with 12 members leaves 18 to find; a target below the current count gives a
        // negative number, which is raised to 0 below.
        long missing = request.Number("members", most: powers.MostMembers(alliance)) - alliances.MembersOf(alliance.Id).Count;
        var home = MapSector.Of(world.Table<CityRow>().Get(player)!.Tile);
        // Leaders are skipped because their alliances would be left without one, and LeaderOf
        // relies on it. Bots already in the player's alliance would not raise the count.
        var willing = bots.All.OrderBy(bot => bot.Sector.DistanceTo(home))
            .Where(bot => alliances.RankOf(bot.Id) != AllianceRank_LEADER && !alliances.AreAllies(player, bot.Id))
            .Where(bot => conflicts.Between(bot.Id, alliance) == null)
            .Take((int)Math.Max(0, missing)).ToList();
        // The list is complete before the first bot enters, because entering changes the
        // memberships that the filters read.
        foreach (var bot in willing) membership.Enter(bot.Id, alliance, AllianceRank_RANK_1, push);
        return Answer.Ack;
    }

    /// <summary>Raises the player's own rank. A replaced leader becomes a member of the council.</summary>
    [Method("alliance/promote")]
    Answer Promote(long player, PushQueue push)
    {
        var alliance = gate.Own(player);
        var rank = alliances.RankOf(player);
        if (rank == AllianceRank_LEADER) throw Refusal.WrongState();
        long leader = alliances.LeaderOf(alliance.Id).Owner;
        membership.SetRank(player, AllianceRights.Next(rank, 1), leader, push);
        // The rank is read again, since only a step from the council to the top replaces the
        // leader. Otherwise the leader keeps the rank.
        if (alliances.RankOf(player) == AllianceRank_LEADER) membership.SetRank(leader, AllianceRank_COUNCIL, player, push);
        return Answer.Ack;
    }

    /// <summary>Lowers the player's own rank. A leader is replaced by the next member in rank.</summary>
    [Method("alliance/demote")]
    Answer Demote(long player, PushQueue push)
    {
        var alliance = gate.Own(player);
        var rank = alliances.RankOf(player);
        // Members are sorted by rank, so this is the highest one besides the player. It is null if
        // the player is alone, and then the command is refused.
        var heir = alliances.MembersOf(alliance.Id).Find(member => member.Owner != player);
        if (rank == AllianceRank_RANK_1 || heir == null) throw Refusal.WrongState();
        // The heir is promoted before the player steps down, so the alliance is not without a
        // leader in between.
        if (rank == AllianceRank_LEADER) membership.SetRank(heir.Owner, AllianceRank_LEADER, player, push);
        // Uses the rank from before the handover, so a former leader ends one step below the top.
        membership.SetRank(player, AllianceRights.Next(rank, -1), heir.Owner, push);
        return Answer.Ack;
    }

    [Method("alliance/addexperience")]
    Answer AddExperience(long player, Req.GenericMessage request)
    {
        // Editing the row marks it as changed, and AllianceDetails then sends the new experience
        // and level to the members.
        alliances.Edit(gate.Own(player)).Experience += request.Number("experience");
        return Answer.Ack;
    }
}
