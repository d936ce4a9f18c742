namespace Tarvenor.Model.DailyRewards;

/// Rewards for the day's deeds.
public sealed class DailyRewardsBindings : IComponentMapping;
