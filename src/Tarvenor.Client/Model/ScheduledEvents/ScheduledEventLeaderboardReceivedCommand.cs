namespace Tarvenor.Model.ScheduledEvents;

/// <summary>Stores a page of a leaderboard.</summary>
public sealed class ScheduledEventLeaderboardReceivedCommand : ScheduledEventReceivedCommand<Resp.ScheduledEventLeaderboard>
{
    protected override void Save() => Model.Update(Data);
}
