/*
 * Computes the ranking half of the sample event from a few constants instead of storing tables.
 * Scores fall by POINTS_PER_RANK with each rank, and the player's own points follow the same rule,
 * so the milestones and the leaderboard agree. Past events are the current one shifted back by
 * whole weeks, and their leaderboards reuse the current entries. Rewards are amounts of one
 * resource that depend on the index asked for.
 */
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>Sample ranks, milestones and leaderboards.</summary>
sealed partial class FakeScheduledEventDataProvider
{
    /// <summary>
    /// (200 - 155) * 100 = 4,500 points, which is also the score that GetLeaderBoardEntryData gives
    /// at index 154. The player is thus past the milestones of 1,000 and 4,000 but short of 9,000.
    /// </summary>
    const int PLAYERS = 200, POINTS_PER_RANK = 100, OWN_POINTS = (PLAYERS - OWN_RANK) * POINTS_PER_RANK;

    /// <summary>
    /// Both ends are inclusive. The ranges run from best to worst without gaps up to PLAYERS; the
    /// rewards rely on that order, as a stage pays 50 at index 0 and 10 at index 4.
    /// </summary>
    static readonly (int From, int To)[] s_ranks = [(1, 1), (2, 3), (4, 10), (11, 50), (51, PLAYERS)];
    static readonly int[] s_milestones = [1000, 4000, 9000];

    public int GetPossibleStageRankRewardDataTeaserCount() => s_ranks.Length;
    public int GetPossibleStageRankRewardDataCount(int stage, int league) => s_ranks.Length;
    public List<Resp.Reward>? GetPossibleStageRankRewards(int stage, int league, int rankDataIndex) => Ankhs(10 * (s_ranks.Length - rankDataIndex));
    public int GetPossibleTotalRankRewardDataCount(int league) => s_ranks.Length;
    public List<Resp.Reward>? GetPossibleTotalRankRewards(int league, int rankDataIndex) => Ankhs(50 * (s_ranks.Length - rankDataIndex));
    public bool GetRankRangeForRankData(int stage, int league, int rankDataIndex, out int rankMin, out int rankMax) =>
        GetRankRangeForRankData(league, rankDataIndex, out rankMin, out rankMax);

    public bool GetRankRangeForRankData(int league, int rankDataIndex, out int rankMin, out int rankMax)
    {
        // An index outside the table yields false and -1 for both ends.
        bool exists = rankDataIndex >= 0 && rankDataIndex < s_ranks.Length;
        (rankMin, rankMax) = exists ? s_ranks[rankDataIndex] : (-1, -1);
        return exists;
    }

    public int GetMilestoneCount(string stageId, int league) => s_milestones.Length;
    /// <summary>
    /// An index outside the milestones gives 0 instead of an exception.
    /// </summary>
    public int GetNeededPointsForMilestone(string stageId, int league, int milestone) => s_milestones.ElementAtOrDefault(milestone);
    public List<Resp.Reward>? GetRewardsForMilestone(string stageId, int league, int milestone) => Ankhs(10 * (milestone + 1));
    public long GetCurrentMilestonePoints(int stage, int league) => GetCurrentMilestonePoints(league);
    public long GetCurrentMilestonePoints(int league) => league == OWN_LEAGUE ? OWN_POINTS : 0;

    public int GetOwnTotalLeaderBoardRank() => OWN_RANK;
    public int GetOwnTotalLeaderBoardRankIndex() => OWN_RANK - 1;
    public int GetOwnLeaderBoardRank(int stage, int league) => league == OWN_LEAGUE ? OWN_RANK : -1;
    public int GetOwnLeaderBoardRankIndex(int stage, int league) => OWN_RANK - 1;
    public int GetLeaderBoardEntryCount(int stage, int league) => PLAYERS;

    public bool GetLeaderBoardEntryData(int stage, int league, int index, out UiPlayerInfo playerInfo, out long score, out int rank)
    {
        bool exists = index is >= 0 and < PLAYERS;
        // Index 0 is rank 1 with 19,900 points, and index 199 is rank 200 with 0. Outside that
        // range the caller gets the null player, zeros and false.
        playerInfo = exists ? new(new() { id = index + 1, name = $"Player {index + 1}" }) : UiPlayerInfo.m_null;
        (score, rank) = exists ? ((PLAYERS - index - 1) * POINTS_PER_RANK, index + 1) : (0, 0);
        return exists;
    }

    public bool HasAnyHistoryLeaderboard() => true;

    public void GetHistoryTimeFrames(List<Timeframe> timeframes)
    {
        timeframes.Clear();
        // Oldest first. The event lasts five days, so copies moved back by 14 and 7 days do not
        // overlap each other or the current one.
        for (int weeksAgo = 2; weeksAgo > 0; weeksAgo--) timeframes.Add(new(GetStartTime() - weeksAgo * 7 * DAY, GetEndTime() - weeksAgo * 7 * DAY));
    }

    public bool ContainsTimeframe(long startTime) => GetHistoryEndTime(startTime) != 0;

    public long GetHistoryEndTime(long startTime)
    {
        var timeframes = new List<Timeframe>();
        GetHistoryTimeFrames(timeframes);
        // Only an exact start time matches. An unknown one ends in 0, which ContainsTimeframe
        // takes as absent.
        return timeframes.Find(timeframe => timeframe.StartTime == startTime).EndTime;
    }

    public int GetLeagueCountForHistory(long startTime) => LEAGUES;
    public int GetHistoryLeaderboardEntryCount(long startTime, int league) => PLAYERS;
    public bool GetHistoryLeaderboardData(long startTime, int league, int index, out UiPlayerInfo playerInfo, out long score, out int rank) =>
        GetLeaderBoardEntryData(0, league, index, out playerInfo, out score, out rank);

    static List<Resp.Reward> Ankhs(int amount) => [new() { category = "RESOURCE", type = "ANKHS", amount = amount }];
}
