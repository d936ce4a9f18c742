namespace Tarvenor.Model.ScheduledEvents;

/// <summary>The leaderboards of a past run, by league.</summary>
public sealed class ScheduledEventHistoryLeaderboards(string eventId, long startTime, long endTime)
{
    readonly Dictionary<int, ScheduledEventLeaderBoardContainer> m_leagueLeaderboards = [];

    public string EventId => eventId;
    public long StartTime => startTime;
    public long EndTime => endTime;

    public bool Update(Resp.ScheduledEventHistoryLeaderboard page)
    {
        int league = page.league - 1;
        if (!m_leagueLeaderboards.TryGetValue(league, out var board)) m_leagueLeaderboards[league] = board = new();
        return board.Update(page);
    }

    public int GetLeaderboardEntryCount(int league) => m_leagueLeaderboards.GetValueOrDefault(league)?.GetLeaderboardEntryCount() ?? 0;
    public bool GetLeaderboardEntry(int league, int index, out Shr.PlayerInfo? player, out long score, out int rank) =>
        m_leagueLeaderboards.TryGetValue(league, out var board)
            ? board.GetLeaderboardEntry(index, out player, out score, out rank)
            : ScheduledEventBoards.GetNobody(out player, out score, out rank);
}
