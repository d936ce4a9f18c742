using Tarvenor.Net;

namespace Tarvenor.Model.Leaderboards;

/// <summary>A page of a leaderboard arrived, for this offset.</summary>
public sealed class LeaderboardsServiceListResponseSignal : Signal<Resp.LeaderBoard, ServerActionType, int>;
