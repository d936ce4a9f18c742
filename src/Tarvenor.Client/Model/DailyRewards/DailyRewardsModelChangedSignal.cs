namespace Tarvenor.Model.DailyRewards;

/// The daily rewards changed.
public sealed class DailyRewardsModelChangedSignal : Signal;
