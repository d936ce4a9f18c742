using Tarvenor.Net;

namespace Tarvenor.Model.ScheduledEvents;

/// <summary>The server sent a page of a leaderboard.</summary>
public sealed class ScheduledEventLeaderboardReceivedSignal : Signal<Resp.ScheduledEventLeaderboard, ServerActionType>;
