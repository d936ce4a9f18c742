using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.Leaderboards;

/// <summary>Sends the leaderboards of the world page by page, and the player's own rank.</summary>
[GameService("leaderboards")]
sealed class LeaderboardService(RankingBook rankings, AllianceBook alliances, AllianceNews people)
{
    const int LONGEST_PAGE = 100;

    [Method("info")]
    Answer Count(Req.LeaderBoardInfoRequest request)
    {
        var board = request.identification ?? new();
        return new Resp.LeaderBoardInfoResponse { identification = board, completeCount = rankings.Of(board).Count };
    }

    [Method("list")]
    Answer List(long player, Req.LeaderBoardPageRequest request)
    {
        var board = request.identification ?? new();
        bool ranksAlliances = board.context == Shr.LeaderBoardContext.LeaderBoardContext_ALLIANCE;
        var ranking = rankings.Of(board);
        long ownId = ranksAlliances ? alliances.Of(player)?.Id ?? 0 : player;
        int own = ranking.FindIndex(entry => entry.Id == ownId);
        return new Resp.LeaderBoard
        {
            identification = board,
            entries = [.. ranking.Index().Skip(request.offset).Take(Math.Min(request.count, LONGEST_PAGE)).Select(e => Entry(e.Item, e.Index, ranksAlliances))],
            myEntry = own < 0 ? null : Entry(ranking[own], own, ranksAlliances),
        };
    }

    Resp.LeaderBoardEntry Entry(RankedEntry entry, int index, bool isAlliance) => new()
    {
        rank = index + 1,
        points = entry.Points,
        playerInfo = isAlliance ? null : people.Info(entry.Id),
        allianceInfo = isAlliance ? alliances.Info(alliances.Find(entry.Id)!) : null,
    };
}
