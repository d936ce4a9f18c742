using Tarvenor.Model.Leaderboards;

namespace Tarvenor.Model.ScheduledEvents;

/// <summary>The leaderboard of one league, for a stage, a whole run or a past run of an event.</summary>
public sealed class ScheduledEventLeaderBoardContainer : SingleLeaderBoardContainer<Resp.ScheduledEventLeaderboardEntry>
{
    public bool Update(Resp.ScheduledEventLeaderboard page) => InternalUpdate(page.totalCount, page.offset, page.entries);
    public bool Update(Resp.ScheduledEventHistoryLeaderboard page) => InternalUpdate(page.totalCount, page.offset, page.entries);

    protected override void GetDataFromEntry(Resp.ScheduledEventLeaderboardEntry entry, out Shr.PlayerInfo? player, out long score, out int rank)
    {
        player = entry.playerInfo;
        score = entry.points;
        rank = entry.rank;
    }
}
