using Tarvenor.Model.DailyRewards;

namespace Tarvenor.Ui.Data.Rewards;

/// <summary>Points that the player earns during the day, and the rewards that they open, step by step. Steps count from 0.</summary>
public interface IDailyRewardsDataProvider
{
    int GetTierCount();
    DailyRewardsTierState GetTierState(int tier);
    int GetTierPoints(int tier);
    int GetTaskCount();
    /// <summary>False and untouched if there is no such task.</summary>
    bool GetTask(DailyRewardsTask result, int task);
    int GetTotalPoints();
    int GetTotalPointsReached();
    int GetRemainingSecondsUntilReset();
    List<Resp.Reward>? GetTierRewards(int tier, int palaceLevel);
    int GetClaimableTierCount();
}
