namespace Tarvenor.Model.ScheduledEvents;

/// <summary>Players of similar strength who compete with each other: their rewards by rank and by points, and their leaderboard.</summary>
public sealed class ScheduledEventLeague
{
    readonly List<Resp.ScheduledEventRankData> m_ranks;
    /// <summary>Null for the leagues of a whole run, which has no milestones.</summary>
    readonly List<Resp.ScheduledEventStageMilestoneData>? m_milestones;
    readonly ScheduledEventLeaderBoardContainer m_leaderBoard = new();

    /// <summary>Sorts the definition's own list of ranks.</summary>
    public ScheduledEventLeague(Resp.ScheduledEventStageLeagueData definition)
    {
        (Id, m_milestones, m_ranks) = (definition.league, definition.milestones, definition.ranks);
        m_ranks.Sort(SortRanks);
    }

    public ScheduledEventLeague(Resp.ScheduledEventGlobalLeagueData definition) => (Id, m_ranks) = (definition.league, definition.ranks);

    /// <summary>The number of the league on the server, from 1.</summary>
    public int Id { get; }

    public static int SortLeagues(ScheduledEventLeague a, ScheduledEventLeague b) => a.Id.CompareTo(b.Id);
    public static int SortRanks(Resp.ScheduledEventRankData a, Resp.ScheduledEventRankData b) => a.minRank.CompareTo(b.minRank);

    public int GetRankDataCount() => m_ranks.Count;
    public Resp.ScheduledEventRankData? GetRankData(int index) => m_ranks.ElementAtOrDefault(index);
    public Resp.ScheduledEventRankData? GetRankDataForRank(int rank) => m_ranks.Find(r => r.minRank <= rank && rank <= r.maxRank);

    public int GetMilestoneCount() => m_milestones?.Count ?? 0;
    public bool IsValidMilestoneIndex(int index) => index >= 0 && index < GetMilestoneCount();
    public int GetNeededPoints(int index) => m_milestones?.ElementAtOrDefault(index)?.neededPoints ?? 0;
    public List<Resp.Reward>? GetMilestoneRewards(int index) => m_milestones?.ElementAtOrDefault(index)?.rewards;

    public bool Update(Resp.ScheduledEventLeaderboard page) => m_leaderBoard.Update(page);
    public int GetLeaderboardEntryCount() => m_leaderBoard.GetLeaderboardEntryCount();
    public bool GetLeaderboardEntry(int index, out Shr.PlayerInfo? player, out long score, out int rank) =>
        m_leaderBoard.GetLeaderboardEntry(index, out player, out score, out rank);
}
