using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Profiles;
using Tarvenor.Server.Services.Stats;
using static Tarvenor.Proto.Shared.LeaderBoardContext;
using static Tarvenor.Proto.Shared.LeaderBoardType;

namespace Tarvenor.Server.Services.Leaderboards;

/// <summary>The leaderboards of all players, bots and alliances.</summary>
sealed class RankingBook(World world, AllianceBook alliances, BotPopulation bots, BotProgress progress, BotDeeds deeds, StatBook stats)
{
    /// <summary>Sorted by points, the highest first, then by id. Empty for leaderboards that do not exist.</summary>
    public List<RankedEntry> Of(Shr.LeaderBoardIdentification board) =>
        [.. Entries(board).OrderByDescending(entry => entry.Points).ThenBy(entry => entry.Id)];

    IEnumerable<RankedEntry> Entries(Shr.LeaderBoardIdentification board) => (board.context, board.type) switch
    {
        (_, not (LeaderBoardType_BY_POWER or LeaderBoardType_BY_KILLED_TROOPS or LeaderBoardType_BY_KILLED_MONSTERS)) => [],
        (LeaderBoardContext_PLAYERS, var type) => People(type),
        (LeaderBoardContext_ALLIANCE, LeaderBoardType_BY_POWER) =>
            alliances.All.Select(alliance => new RankedEntry(alliance.Id, alliances.Info(alliance).power)),
        (LeaderBoardContext_ALLIANCE, var type) => Alliances(type),
        _ => [],
    };

    IEnumerable<RankedEntry> People(Shr.LeaderBoardType type) => world.Table<PlayerRow>().All
        .Select(player => new RankedEntry(player.Owner, type == LeaderBoardType_BY_POWER ? player.Power : (long)stats.Value(player.Owner, StatOf(type))))
        .Concat(bots.All.Select(bot => new RankedEntry(bot.Id, type == LeaderBoardType_BY_POWER ? progress.PowerOf(bot) : deeds.Value(bot, StatOf(type)))));

    /// <summary>Adds up the values of each alliance's current members.</summary>
    IEnumerable<RankedEntry> Alliances(Shr.LeaderBoardType type)
    {
        var people = People(type).ToDictionary(entry => entry.Id, entry => entry.Points);
        return alliances.All.Select(alliance => new RankedEntry(alliance.Id, alliances.MembersOf(alliance.Id)
            .Sum(member => people.GetValueOrDefault(member.Owner))));
    }

    static string StatOf(Shr.LeaderBoardType type) =>
        type == LeaderBoardType_BY_KILLED_TROOPS ? StatNames.TROOPS_KILLED : StatNames.MONSTERS_KILLED;
}
