namespace Tarvenor.Model.DailyRewards;

/// The player wants to go where this task is done.
public sealed class DailyRewardsExcuteActionSignal : Signal<DailyRewardsTaskType>;
