using Tarvenor.Net;

namespace Tarvenor.Model.Leaderboards;

/// <summary>The length of a leaderboard arrived.</summary>
public sealed class LeaderboardsServiceMetaResponseSignal : Signal<Resp.LeaderBoardInfoResponse, ServerActionType>;
