using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Events;

/// <summary>The leaderboards of players and bots in a league, for one stage or for a whole run.</summary>
sealed class EventBoards(World world, EventBook events, BotPopulation bots, AllianceNews people)
{
    const int LARGEST_PAGE = 100;

    public readonly record struct Place(long Person, long Points);

    /// <summary>Sorted by points, the highest first. Does not contain players without points.</summary>
    /// <param name="stage">Null for the total ranking.</param>
    public List<Place> Rank(EventRunRow run, EventStage? stage, int league)
    {
        var players = events.ScoresOf(run).Where(score => score.League == league)
            .Select(score => new Place(score.Owner, stage == null ? score.Total : score.Stages.GetValueOrDefault(stage.Id)?.Points ?? 0));
        var neighbours = bots.All.Where(bot => EventChapter.LeagueOf(bot.PalaceLevel) == league)
            .Select(bot => new Place(bot.Id, stage == null ? run.Stages.Sum(part => PointsOf(bot, part, league)) : PointsOf(bot, stage, league)));
        return [.. players.Concat(neighbours).Where(place => place.Points > 0).OrderByDescending(place => place.Points).ThenBy(place => place.Person)];
    }

    /// <summary>Returns the player's points, rank (0 without points) and index in the list (then -1).</summary>
    public (long Points, int Rank, int Offset) Find(long player, EventRunRow run, EventStage? stage)
    {
        var board = Rank(run, stage, events.LeagueOf(player, run));
        int index = board.FindIndex(place => place.Person == player);
        return index < 0 ? (0, 0, -1) : (board[index].Points, index + 1, index);
    }

    public List<Resp.ScheduledEventLeaderboardEntry> Page(List<Place> board, int offset, int limit) =>
    [
        .. board.Index().Skip(offset).Take(Math.Clamp(limit, 0, LARGEST_PAGE)).Select(place => new Resp.ScheduledEventLeaderboardEntry
        {
            playerInfo = people.Info(place.Item.Person),
            points = place.Item.Points,
            rank = place.Index + 1,
        }),
    ];

    long PointsOf(Bot bot, EventStage stage, int league) =>
        BotScores.Of(bot, stage.StartAt, stage.EndAt, events.Definition(stage).leagues[league - 1].milestones[^1].neededPoints, world.Now);
}
