namespace Tarvenor.Model.DailyRewards;

/// <summary>The player wants to go where this task is done.</summary>
public sealed class DailyRewardsExcuteActionSignal : Signal<DailyRewardsTaskType>;
