using Tarvenor.Net;

namespace Tarvenor.Model.ScheduledEvents;

/// The server sent a page of a past run's leaderboard.
public sealed class ScheduledEventHistoryLeaderboardReceivedSignal : Signal<Resp.ScheduledEventHistoryLeaderboard, ServerActionType>;
