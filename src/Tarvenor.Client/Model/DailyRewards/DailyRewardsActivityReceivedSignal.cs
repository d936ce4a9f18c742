using Tarvenor.Net;

namespace Tarvenor.Model.DailyRewards;

/// <summary>The server has counted a deed.</summary>
public sealed class DailyRewardsActivityReceivedSignal : Signal<Resp.DailyPlayerActivity, ServerActionType>;
