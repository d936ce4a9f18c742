using Tarvenor.Net;

namespace Tarvenor.Model.ScheduledEvents;

/// <summary>The server sent a page of a past run's leaderboard.</summary>
public sealed class ScheduledEventHistoryLeaderboardReceivedSignal : Signal<Resp.ScheduledEventHistoryLeaderboard, ServerActionType>;
