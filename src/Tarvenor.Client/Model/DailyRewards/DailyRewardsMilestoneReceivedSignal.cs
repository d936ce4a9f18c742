using Tarvenor.Net;

namespace Tarvenor.Model.DailyRewards;

/// <summary>The server sent whether a tier is claimed.</summary>
public sealed class DailyRewardsMilestoneReceivedSignal : Signal<Resp.DailyPlayerActivityMilestone, ServerActionType>;
