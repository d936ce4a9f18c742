using Tarvenor.Net;

namespace Tarvenor.Model.DailyRewards;

/// The server has counted a deed.
public sealed class DailyRewardsActivityReceivedSignal : Signal<Resp.DailyPlayerActivity, ServerActionType>;
