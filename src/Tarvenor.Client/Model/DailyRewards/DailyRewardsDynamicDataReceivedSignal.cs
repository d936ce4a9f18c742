using Tarvenor.Net;

namespace Tarvenor.Model.DailyRewards;

/// The server sent the whole state of the day.
public sealed class DailyRewardsDynamicDataReceivedSignal : Signal<Resp.DailyPlayerActivityDynamicData, ServerActionType>;
