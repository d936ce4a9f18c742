using System.Globalization;
using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>Decides when bots start and join rallies. They start none if no player of their alliance was online within the last day.</summary>
sealed class RallyingBots(World world, RallyBook rallies, BotRallies party, AllianceBook alliances, MemberActivity activity) : IFollowUp
{
    const string CALL_JOB = "rally_call", JOIN_JOB = "rally_join";
    const int SECONDS_BETWEEN_RALLIES = 7200, SECONDS_BEFORE_FIRST = 600;
    const int FEWEST_JOINING = 2, MOST_JOINING = 4, FASTEST_ANSWER = 20, SLOWEST_ANSWER = 150;

    public int Rank => 20;

    /// <summary>Runs after each change of the player's state, so that a player who returns soon finds a rally.</summary>
    public void Follow(long player, PushQueue push)
    {
        if (alliances.MemberOf(player) is { } member && activity.IsPlaying(player)) Plan(member.AllianceId, SECONDS_BEFORE_FIRST);
    }

    /// <summary>Schedules two to four bots that join a player's rally, one after the other.</summary>
    public void Join(RallyRow rally)
    {
        var dice = world.Dice();
        for (int i = dice.Next(FEWEST_JOINING, MOST_JOINING + 1); i > 0; i--)
            world.Plan(world.Now + dice.Next(FASTEST_ANSWER, SLOWEST_ANSWER), JOIN_JOB, rally.Owner, rally.Key);
    }

    [Job(CALL_JOB)]
    void Call(JobRow job, PushQueue push)
    {
        int alliance = int.Parse(job.Target, CultureInfo.InvariantCulture);
        long[] players = [.. alliances.MembersOf(alliance).Select(member => member.Owner).Where(activity.IsPlaying)];
        if (players.Length == 0) return;
        // The second delay gives players time to see the rally and to join it.
        bool isBusy = rallies.Of(alliance).Any(rally => alliances.IsBot(rally.Owner));
        if (!isBusy && party.Call(alliance, players[world.Dice().Next(players.Length)], RallyWork.Delays[1], push) is { } rally) party.Join(rally);
        Plan(alliance, SECONDS_BETWEEN_RALLIES);
    }

    [Job(JOIN_JOB)]
    void Join(JobRow job, PushQueue push)
    {
        if (rallies.Find(long.Parse(job.Target, CultureInfo.InvariantCulture)) is { } rally && rallies.IsWaiting(rally)) party.Join(rally);
    }

    void Plan(int alliance, int seconds) => world.PlanOnce(seconds, CALL_JOB, 0, alliance.ToString(CultureInfo.InvariantCulture));
}
