namespace Tarvenor.Model.DailyRewards;

// STAND-IN(events): the service drops its answers and pushes, and most of its requests are missing.
/// Hears of daily rewards.
public sealed class DailyRewardsService() : ComingService(
    "daily", typeof(Resp.DailyPlayerActivity), typeof(Resp.DailyPlayerActivityMilestone), typeof(Resp.DailyPlayerActivityRewards)), IDailyRewardsService;
