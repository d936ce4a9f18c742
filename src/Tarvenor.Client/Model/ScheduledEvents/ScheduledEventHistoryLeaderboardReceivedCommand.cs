namespace Tarvenor.Model.ScheduledEvents;

/// <summary>Stores a page of a past run's leaderboard.</summary>
public sealed class ScheduledEventHistoryLeaderboardReceivedCommand : ScheduledEventReceivedCommand<Resp.ScheduledEventHistoryLeaderboard>
{
    protected override void Save() => Model.Update(Data);
}
