namespace Tarvenor.Model.DailyRewards;

/// <summary>The daily rewards changed.</summary>
public sealed class DailyRewardsModelChangedSignal : Signal;
