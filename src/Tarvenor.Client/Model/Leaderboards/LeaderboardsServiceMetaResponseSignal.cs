using Tarvenor.Net;

namespace Tarvenor.Model.Leaderboards;

/// The length of a leaderboard arrived.
public sealed class LeaderboardsServiceMetaResponseSignal : Signal<Resp.LeaderBoardInfoResponse, ServerActionType>;
