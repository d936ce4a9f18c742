namespace Tarvenor.Model.ScheduledEvents;

/// Stores a page of a leaderboard.
public sealed class ScheduledEventLeaderboardReceivedCommand : ScheduledEventReceivedCommand<Resp.ScheduledEventLeaderboard>
{
    protected override void Save() => Model.Update(Data);
}
