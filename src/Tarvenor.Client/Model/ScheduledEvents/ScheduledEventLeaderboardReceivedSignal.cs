using Tarvenor.Net;

namespace Tarvenor.Model.ScheduledEvents;

/// The server sent a page of a leaderboard.
public sealed class ScheduledEventLeaderboardReceivedSignal : Signal<Resp.ScheduledEventLeaderboard, ServerActionType>;
