namespace Tarvenor.Model.DailyRewards;

/// Hears of daily rewards.
public sealed class DailyRewardsService() : ComingService(
    "daily", typeof(Resp.DailyPlayerActivity), typeof(Resp.DailyPlayerActivityMilestone), typeof(Resp.DailyPlayerActivityRewards)), IDailyRewardsService;
