/*
 * Sets out how callers read rank rewards, milestones and leaderboards of the great event. The
 * usual path is to ask for a count first and then to pass indexes below it to the getters for
 * rewards, rank ranges or entries. The present event is addressed by stage and league, a past one
 * by its start time and league. Methods that return bool hand their values over in out parameters.
 */
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Events;

/// <summary>Ranks, milestones and leaderboards. A stage that is none, such as -1, means the whole event.</summary>
public partial interface IScheduledEventDataProvider
{
    int GetPossibleStageRankRewardDataTeaserCount();
    int GetPossibleStageRankRewardDataCount(int stage, int league);
    List<Resp.Reward>? GetPossibleStageRankRewards(int stage, int league, int rankDataIndex);
    int GetPossibleTotalRankRewardDataCount(int league);
    List<Resp.Reward>? GetPossibleTotalRankRewards(int league, int rankDataIndex);
    /// <summary>
    /// This overload is for the ranks of the whole event; the next one takes a stage as well.
    /// </summary>
    bool GetRankRangeForRankData(int league, int rankDataIndex, out int rankMin, out int rankMax);
    bool GetRankRangeForRankData(int stage, int league, int rankDataIndex, out int rankMin, out int rankMax);

    int GetMilestoneCount(string stageId, int league);
    int GetNeededPointsForMilestone(string stageId, int league, int milestone);
    List<Resp.Reward>? GetRewardsForMilestone(string stageId, int league, int milestone);
    /// <summary>Only in the player's own league.</summary>
    long GetCurrentMilestonePoints(int stage, int league);
    long GetCurrentMilestonePoints(int league);

    int GetOwnTotalLeaderBoardRank();
    int GetOwnTotalLeaderBoardRankIndex();
    int GetOwnLeaderBoardRank(int stage, int league);
    int GetOwnLeaderBoardRankIndex(int stage, int league);
    int GetLeaderBoardEntryCount(int stage, int league);
    /// <summary>True also for an entry that is not loaded yet: nobody is there.</summary>
    bool GetLeaderBoardEntryData(int stage, int league, int index, out UiPlayerInfo playerInfo, out long score, out int rank);

    bool HasAnyHistoryLeaderboard();
    /// <summary>The first one first.</summary>
    void GetHistoryTimeFrames(List<Timeframe> timeframes);
    bool ContainsTimeframe(long startTime);
    /// <summary>
    /// The start time is the key to a past event here and in the methods below, so keep it
    /// unchanged between calls.
    /// </summary>
    long GetHistoryEndTime(long startTime);
    int GetLeagueCountForHistory(long startTime);
    int GetHistoryLeaderboardEntryCount(long startTime, int league);
    bool GetHistoryLeaderboardData(long startTime, int league, int index, out UiPlayerInfo playerInfo, out long score, out int rank);
}
