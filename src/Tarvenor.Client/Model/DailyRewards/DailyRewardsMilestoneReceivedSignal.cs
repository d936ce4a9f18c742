using Tarvenor.Net;

namespace Tarvenor.Model.DailyRewards;

/// The server sent whether a tier is claimed.
public sealed class DailyRewardsMilestoneReceivedSignal : Signal<Resp.DailyPlayerActivityMilestone, ServerActionType>;
