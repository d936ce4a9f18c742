namespace Tarvenor.Model.ScheduledEvents;

/// <summary>The leagues of a run or of one of its stages, and the player's own standing there. Leagues count from 0; on the server they count from 1.</summary>
public abstract class ScheduledEventLeagues
{
    readonly List<ScheduledEventLeague> m_leagues = [];

    /// <summary>-1 until the server has sent the standing, like the two below.</summary>
    public int CurrentRank { get; private set; } = -1;
    /// <summary>The place in the leaderboard, from 0.</summary>
    public int CurrentRankIndex { get; private set; } = -1;
    public long CurrentPoints { get; private set; } = -1;

    public int GetLeagueCount() => m_leagues.Count;
    public bool IsValidLeague(int league) => league >= 0 && league < m_leagues.Count;

    public int GetRankDataCount(int league) => Get(league)?.GetRankDataCount() ?? 0;
    public Resp.ScheduledEventRankData? GetRankData(int league, int bracketIndex) => Get(league)?.GetRankData(bracketIndex);
    public Resp.ScheduledEventRankData? GetRankDataForRank(int league, int rank) => Get(league)?.GetRankDataForRank(rank);
    public List<Resp.Reward>? GetRewardsForRankData(int league, int bracketIndex) => GetRankData(league, bracketIndex)?.rewards;
    public List<Resp.Reward>? GetRewardsForRank(int league, int rank) => GetRankDataForRank(league, rank)?.rewards;

    public bool GetRankRangeForRankData(int league, int bracketIndex, out int min, out int max)
    {
        var bracket = GetRankData(league, bracketIndex);
        (min, max) = bracket == null ? (-1, -1) : (bracket.minRank, bracket.maxRank);
        return bracket != null;
    }

    public int GetMilestoneCount(int league) => Get(league)?.GetMilestoneCount() ?? 0;
    public int GetNeededPointsForMilestone(int league, int milestone) => Get(league)?.GetNeededPoints(milestone) ?? 0;
    public List<Resp.Reward>? GetRewardsForMilestone(int league, int milestone) => Get(league)?.GetMilestoneRewards(milestone);

    public int GetLeaderboardEntryCount(int league) => Get(league)?.GetLeaderboardEntryCount() ?? 0;
    public bool GetLeaderboardEntry(int league, int index, out Shr.PlayerInfo? player, out long score, out int rank) =>
        Get(league) is { } found
            ? found.GetLeaderboardEntry(index, out player, out score, out rank)
            : ScheduledEventBoards.GetNobody(out player, out score, out rank);

    /// <summary>The updates return whether anything changed.</summary>
    public virtual bool Update(Resp.ScheduledEventGlobalPlayerData standing) => Update(standing.points, standing.rank, standing.rankOffset);
    public bool Update(Resp.ScheduledEventStagePlayerData standing) => Update(standing.points, standing.rank, standing.rankOffset);
    public virtual bool Update(Resp.ScheduledEventLeaderboard page) => Get(page.league - 1)?.Update(page) == true;

    public bool Update(long points, int rank, int rankIndex)
    {
        if ((points, rank, rankIndex) == (CurrentPoints, CurrentRank, CurrentRankIndex)) return false;
        (CurrentPoints, CurrentRank, CurrentRankIndex) = (points, rank, rankIndex);
        return true;
    }

    protected void InitializeLeagues(Resp.ScheduledEventData? definition) => Fill(definition?.leagues.Select(l => new ScheduledEventLeague(l)));
    protected void InitializeLeagues(Resp.ScheduledEventStageData definition) => Fill(definition.leagues.Select(l => new ScheduledEventLeague(l)));

    void Fill(IEnumerable<ScheduledEventLeague>? leagues)
    {
        m_leagues.Clear();
        m_leagues.AddRange(leagues ?? []);
        m_leagues.Sort(ScheduledEventLeague.SortLeagues);
    }

    ScheduledEventLeague? Get(int league) => m_leagues.ElementAtOrDefault(league);
}
