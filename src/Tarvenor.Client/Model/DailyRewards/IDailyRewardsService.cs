namespace Tarvenor.Model.DailyRewards;

/// Claims daily rewards.
public interface IDailyRewardsService;
