namespace Tarvenor.Model.ScheduledEvents;

/// Stores a page of a past run's leaderboard.
public sealed class ScheduledEventHistoryLeaderboardReceivedCommand : ScheduledEventReceivedCommand<Resp.ScheduledEventHistoryLeaderboard>
{
    protected override void Save() => Model.Update(Data);
}
