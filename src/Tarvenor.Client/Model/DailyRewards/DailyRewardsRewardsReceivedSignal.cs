using Tarvenor.Net;

namespace Tarvenor.Model.DailyRewards;

/// A claimed tier brought rewards.
public sealed class DailyRewardsRewardsReceivedSignal : Signal<Resp.DailyPlayerActivityRewards, ServerActionType>;
