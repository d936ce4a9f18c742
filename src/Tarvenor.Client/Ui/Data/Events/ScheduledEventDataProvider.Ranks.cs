/*
 * Serves rank rewards, milestones and leaderboards by passing each question on to
 * ScheduledEventModel, with the teaser count alone coming from StaticData. What it adds is small:
 * fallbacks for a stage that the model does not find, a check of the league for the player's
 * points, and the change from the model's player to UiPlayerInfo. Both leaderboard readers, for
 * the present event and for past ones, use Show for that last step, so they treat a missing player
 * alike.
 */
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Events;

/// <summary>Ranks, milestones and leaderboards of the present event and of past ones.</summary>
public sealed partial class ScheduledEventDataProvider
{
    public int GetPossibleStageRankRewardDataTeaserCount() => StaticData.GetPossibleStageRankRewardDataTeaserCount();
    /// <summary>
    /// A stage that the model does not find counts as having no rank data, so a loop over the count
    /// simply does not run. The rewards getter below gives null in the same case.
    /// </summary>
    public int GetPossibleStageRankRewardDataCount(int stage, int league) => Model.GetStageAtIndex(stage)?.GetRankDataCount(league) ?? 0;
    public List<Resp.Reward>? GetPossibleStageRankRewards(int stage, int league, int rankDataIndex) =>
        Model.GetStageAtIndex(stage)?.GetRewardsForRankData(league, rankDataIndex);
    public int GetPossibleTotalRankRewardDataCount(int league) => Model.GetRankDataCount(league);
    public List<Resp.Reward>? GetPossibleTotalRankRewards(int league, int rankDataIndex) => Model.GetRewardsForRankData(league, rankDataIndex);
    public bool GetRankRangeForRankData(int league, int rankDataIndex, out int rankMin, out int rankMax) =>
        Model.GetRankRangeForRankData(league, rankDataIndex, out rankMin, out rankMax);
    public bool GetRankRangeForRankData(int stage, int league, int rankDataIndex, out int rankMin, out int rankMax) =>
        Model.GetRankRangeForRankData(stage, league, rankDataIndex, out rankMin, out rankMax);

    /// <summary>
    /// Milestones are looked up by the stage's text id, not by its index as the ranks are;
    /// GetStageId turns one into the other.
    /// </summary>
    public int GetMilestoneCount(string stageId, int league) => Model.GetMilestoneCount(stageId, league);
    public int GetNeededPointsForMilestone(string stageId, int league, int milestone) => Model.GetNeededPointsForMilestone(stageId, league, milestone);
    public List<Resp.Reward>? GetRewardsForMilestone(string stageId, int league, int milestone) => Model.GetRewardsForMilestone(stageId, league, milestone);
    /// <summary>
    /// Points are those of the player, so they count only in the player's own league. With own
    /// league 2, asking for league 1 gives 0 whatever the player has earned.
    /// </summary>
    public long GetCurrentMilestonePoints(int stage, int league) => league == GetLeague() ? Model.GetStageAtIndex(stage)?.CurrentPoints ?? 0 : 0;
    public long GetCurrentMilestonePoints(int league) => league == GetLeague() ? Model.GetCurrentPoints() : 0;

    public int GetOwnTotalLeaderBoardRank() => Model.GetOwnLeaderboardRank();
    public int GetOwnTotalLeaderBoardRankIndex() => Model.GetOwnLeaderboardRankIndex();
    public int GetOwnLeaderBoardRank(int stage, int league) => Model.GetOwnLeaderboardRank(stage, league);
    public int GetOwnLeaderBoardRankIndex(int stage, int league) => Model.GetOwnLeaderboardRankIndex(stage, league);
    public int GetLeaderBoardEntryCount(int stage, int league) => Model.GetLeaderBoardEntryCount(stage, league);
    public bool GetLeaderBoardEntryData(int stage, int league, int index, out UiPlayerInfo playerInfo, out long score, out int rank)
    {
        // The result comes from the model unchanged and does not tell whether a player is known.
        // An entry may exist while player is null, and playerInfo is then UiPlayerInfo.m_null, so
        // callers must be ready for that value.
        bool exists = Model.GetLeaderBoardEntry(stage, league, index, out var player, out score, out rank);
        playerInfo = Show(player);
        return exists;
    }

    public bool HasAnyHistoryLeaderboard() => Model.HasAnyHistoryLeaderboard();
    public void GetHistoryTimeFrames(List<Timeframe> timeframes) => Model.GetHistoryTimeFrames(timeframes);
    public bool ContainsTimeframe(long startTime) => Model.ContainsTimeframe(startTime);
    public long GetHistoryEndTime(long startTime) => Model.GetHistoryEndTime(startTime);
    public int GetLeagueCountForHistory(long startTime) => Model.GetLeagueCountForHistory(startTime);
    public int GetHistoryLeaderboardEntryCount(long startTime, int league) => Model.GetHistoryLeaderboardEntryCount(startTime, league);
    public bool GetHistoryLeaderboardData(long startTime, int league, int index, out UiPlayerInfo playerInfo, out long score, out int rank)
    {
        // As with the present event, the model's answer is kept apart from the player, who may be
        // null even if the entry exists.
        bool exists = Model.GetHistoryLeaderboardEntry(startTime, league, index, out var player, out score, out rank);
        playerInfo = Show(player);
        return exists;
    }

    /// <summary>Nobody stands at a place that is not loaded yet.</summary>
    static UiPlayerInfo Show(Shr.PlayerInfo? player) => player == null ? UiPlayerInfo.m_null : new(player);
}
