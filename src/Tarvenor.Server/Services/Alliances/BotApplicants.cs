using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Thrones;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Bots that answer applications to their alliance, and bots that join players' alliances or apply to them.</summary>
sealed class BotApplicants(
    World world, AllianceBook alliances, InviteBook invites, JoinConflicts conflicts, Membership membership, BotPopulation bots, ThroneWar war)
{
    public const string ANSWER_JOB = "alliance_answer";
    const string APPLICATION_JOB = "alliance_application";
    const int SECONDS_TO_ANSWER = 60, SECONDS_BETWEEN_APPLICATIONS = 300;

    public void AskBotLeader(InviteRow invite)
    {
        if (alliances.IsBot(alliances.LeaderOf(invite.AllianceId).Owner)) world.Plan(world.Now + SECONDS_TO_ANSWER, ANSWER_JOB, invite.Owner, $"{invite.Id}");
    }

    /// <summary>Schedules new members or applications of bots until a player's alliance is as large as those of the bots.</summary>
    public void Attract(AllianceRow alliance)
    {
        if (IsAttractive(alliance)) world.PlanOnce(SECONDS_BETWEEN_APPLICATIONS, APPLICATION_JOB, 0, $"{alliance.Id}");
    }

    [Job(APPLICATION_JOB)]
    void Apply(JobRow job, PushQueue push)
    {
        if (alliances.Find(long.Parse(job.Target)) is not { } alliance || !IsAttractive(alliance)) return;
        // Bots nearby come first, because distant members can neither send reinforcements nor join rallies.
        var home = MapSector.Of(world.Table<CityRow>().Get(alliances.LeaderOf(alliance.Id).Owner)!.Tile);
        if (bots.All.Where(IsWilling).GroupBy(bot => bot.Sector).MinBy(sector => sector.Key.DistanceTo(home)) is not { } willing) return;
        int bot = willing.ElementAt(world.Dice().Next(willing.Count())).Id;
        if (alliance.IsLocked || conflicts.Between(bot, alliance) != null) invites.Add(bot, alliance, push);
        else membership.Enter(bot, alliance, Shr.AllianceRank.AllianceRank_RANK_1, push);
        Attract(alliance);
    }

    bool IsAttractive(AllianceRow alliance) =>
        !alliances.IsBot(alliances.LeaderOf(alliance.Id).Owner)
        && alliances.MembersOf(alliance.Id).Count + invites.To(alliance.Id).Count() < BotRoster.PER_ALLIANCE;

    /// <summary>True for ordinary members of bot alliances who have not applied anywhere else. The alliance on the throne keeps its guards.</summary>
    bool IsWilling(Bot bot) => !invites.Of(bot.Id).Any()
        && (alliances.MemberOf(bot.Id) is not { } member
            || member.Rank == Shr.AllianceRank.AllianceRank_RANK_1 && member.AllianceId != war.State.HolderId
                && alliances.IsBot(alliances.LeaderOf(member.AllianceId).Owner));
}
