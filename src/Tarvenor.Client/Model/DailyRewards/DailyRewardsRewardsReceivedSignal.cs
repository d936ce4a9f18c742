using Tarvenor.Net;

namespace Tarvenor.Model.DailyRewards;

/// <summary>A claimed tier brought rewards.</summary>
public sealed class DailyRewardsRewardsReceivedSignal : Signal<Resp.DailyPlayerActivityRewards, ServerActionType>;
