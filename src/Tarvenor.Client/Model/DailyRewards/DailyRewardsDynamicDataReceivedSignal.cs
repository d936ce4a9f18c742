using Tarvenor.Net;

namespace Tarvenor.Model.DailyRewards;

/// <summary>The server sent the whole state of the day.</summary>
public sealed class DailyRewardsDynamicDataReceivedSignal : Signal<Resp.DailyPlayerActivityDynamicData, ServerActionType>;
