using Tarvenor.Net;

namespace Tarvenor.Model.Leaderboards;

/// A page of a leaderboard arrived, for this offset.
public sealed class LeaderboardsServiceListResponseSignal : Signal<Resp.LeaderBoard, ServerActionType, int>;
