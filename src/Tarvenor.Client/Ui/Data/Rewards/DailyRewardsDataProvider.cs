/*
 * Passes questions about daily tiers and tasks to the model, counts the tiers ready to be claimed,
 * and copies a task with the player's progress into an object that the caller owns.
 */
using Tarvenor.Model.DailyRewards;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Rewards;

/// <summary>Reads the day's tasks and tiers from their model.</summary>
public sealed class DailyRewardsDataProvider : IDailyRewardsDataProvider
{
    [Inject] public DailyRewardsModel Model { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }

    public int GetTierCount() => Model.GetTierCount();
    public DailyRewardsTierState GetTierState(int tier) => Model.GetTierState(tier);
    public int GetTierPoints(int tier) => Model.GetTierPoints(tier);
    public int GetTaskCount() => Model.GetTaskCount();
    public int GetTotalPoints() => Model.GetTotalPoints();
    public int GetTotalPointsReached() => Model.GetTotalReachedPoints();
    public int GetRemainingSecondsUntilReset() => Model.GetRemainingSecondsUntilReset();
    public List<Resp.Reward>? GetTierRewards(int tier, int palaceLevel) => Model.GetTierRewards(tier, palaceLevel);
    /// <summary>
    /// Counts tiers from 0 whose state is exactly Reached. With the feature off it is 0, whatever
    /// the model holds.
    /// </summary>
    public int GetClaimableTierCount() =>
        FeatureFlagDataProvider.DailyRewardsSupported() ? Enumerable.Range(0, GetTierCount()).Count(t => GetTierState(t) == DailyRewardsTierState.Reached) : 0;

    public bool GetTask(DailyRewardsTask result, int task)
    {
        // Leaves before the first write, so a caller who reuses the result object keeps its old
        // values on false and must check the return value.
        if (Model.GetTask(task) is not { } data) return false;
        // Must be set before the next two lines, which look up progress by this converted type.
        result.m_type = UiEnumHelper.Convert(data.activityType);
        result.m_pointsReached = Model.GetReachedPoints(result.m_type);
        result.m_actionsReached = Model.GetReachedActions(result.m_type);
        result.m_pointsPerStep = data.pointsPerStep;
        result.m_pointsTotal = data.maximumPoints;
        result.m_actionsPerStep = data.actionsForOneStep;
        return true;
    }
}
