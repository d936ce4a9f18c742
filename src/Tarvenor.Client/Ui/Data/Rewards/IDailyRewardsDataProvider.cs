using Tarvenor.Model.DailyRewards;

namespace Tarvenor.Ui.Data.Rewards;

/// Points that the player earns during the day, and the rewards that they open, step by step. Steps count from 0.
public interface IDailyRewardsDataProvider
{
    int GetTierCount();
    DailyRewardsTierState GetTierState(int tier);
    int GetTierPoints(int tier);
    int GetTaskCount();
    /// False and untouched if there is no such task.
    bool GetTask(DailyRewardsTask result, int task);
    int GetTotalPoints();
    int GetTotalPointsReached();
    int GetRemainingSecondsUntilReset();
    List<Resp.Reward>? GetTierRewards(int tier, int palaceLevel);
    int GetClaimableTierCount();
}
