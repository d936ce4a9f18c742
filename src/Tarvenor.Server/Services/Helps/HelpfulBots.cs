/*
 * Keeps two chains of jobs going. Answer plans a job in which Help lets one random bot help and
 * then calls Answer again, until the helps, the suitable bots or the request itself run out.
 * Follow plans a job in which Ask creates a request for a bot, plans its end and calls Follow
 * again, as long as members are online. Jobs carry only ids and keys, so each looks up the present
 * state when it runs.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;

namespace Tarvenor.Server.Services.Helps;

/// <summary>Bots that help the players of their alliance one after another, and request help themselves while a player is online.</summary>
sealed class HelpfulBots(World world, HelpBook helps, AllianceBook alliances, BotPopulation bots, Sessions sessions) : IFollowUp
{
    const string ANSWER_JOB = "help_answer", REQUEST_JOB = "help_request", END_JOB = "help_end";
    const int FASTEST = 5, SLOWEST = 20, SECONDS_BETWEEN_REQUESTS = 600, LONGEST_REQUEST = 1800, BOT_HELPS = 5;

    static readonly Shr.BuildingType[] s_buildings = [.. BuildingTable.All.Select(kind => kind.Type)];

    public int Rank => 20;

    public void Answer(HelpRow help)
    {
        // The upper bound of Next is exclusive, hence the + 1: the delay is 5 to 20 seconds.
        if (help.Remaining > 0) world.Plan(world.Now + world.Dice().Next(FASTEST, SLOWEST + 1), ANSWER_JOB, help.Owner, help.Key);
    }

    /// <summary>Runs after each change of the player's state, so that no jobs are needed for players who are offline.</summary>
    public void Follow(long player, PushQueue push)
    {
        if (sessions.ConnectionOf(player) != null && alliances.MemberOf(player) is { } member)
            world.PlanOnce(SECONDS_BETWEEN_REQUESTS, REQUEST_JOB, 0, $"{member.AllianceId}");
    }

    [Job(ANSWER_JOB)]
    void Help(JobRow job, PushQueue push)
    {
        // The request may have been removed or used up since the job was planned, in which case
        // the chain ends here.
        if (world.Table<HelpRow>().Get(job.Player, job.Target) is not { Remaining: > 0 } help || alliances.Of(help.Owner) is not { } alliance) return;
        if (AnyBot(alliance.Id, bot => helps.CanHelp(bot, help)) is not { } helper) return;
        helps.Help(helper, help, push);
        Answer(help);
    }

    [Job(REQUEST_JOB)]
    void Ask(JobRow job, PushQueue push)
    {
        int alliance = int.Parse(job.Target);
        var players = alliances.MembersOf(alliance).Select(member => member.Owner).Where(person => sessions.ConnectionOf(person) != null).ToList();
        // A bot with a request in the table is passed over, even if that request has no helps
        // left. If nobody is online, the chain stops until Follow runs for a connected member.
        if (players.Count == 0 || AnyBot(alliance, bot => helps.Of(bot).Count == 0) is not { } asking) return;
        var help = helps.Add(asking, new()
        {
            Type = Shr.HelpRequestType.HelpRequestType_BuildingTask,
            Remaining = BOT_HELPS,
            BotBuilding = s_buildings[world.Dice().Next(s_buildings.Length)],
            BotLevel = bots.Find(asking)!.PalaceLevel,
        }, push);
        // Using up the helps does not remove the row, so this job clears it and lets the bot ask
        // again.
        world.Plan(world.Now + LONGEST_REQUEST, END_JOB, asking, help.Key);
        Follow(players[0], push);
    }

    [Job(END_JOB)]
    void End(JobRow job, PushQueue push)
    {
        // The row can already be gone, for instance after the bot left the alliance.
        if (world.Table<HelpRow>().Get(job.Player, job.Target) is { } help) helps.Remove(help, push);
    }

    /// <summary>
    /// Picks evenly among the alliance's bots that pass the test, or returns null if there are
    /// none.
    /// </summary>
    long? AnyBot(int alliance, Predicate<long> suits)
    {
        long[] all = [.. alliances.MembersOf(alliance).Select(member => member.Owner).Where(person => alliances.IsBot(person) && suits(person))];
        return all.Length == 0 ? null : all[world.Dice().Next(all.Length)];
    }
}
