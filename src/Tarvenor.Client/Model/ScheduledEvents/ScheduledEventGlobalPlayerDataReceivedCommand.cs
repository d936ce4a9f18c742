namespace Tarvenor.Model.ScheduledEvents;

/// Stores the player's standing in the whole run.
public sealed class ScheduledEventGlobalPlayerDataReceivedCommand : ScheduledEventReceivedCommand<Resp.ScheduledEventGlobalPlayerData>
{
    protected override void Save() => Model.Update(Data);
}
