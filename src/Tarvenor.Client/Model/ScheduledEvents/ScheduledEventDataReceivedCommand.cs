namespace Tarvenor.Model.ScheduledEvents;

/// Stores or removes a run.
public sealed class ScheduledEventDataReceivedCommand : ScheduledEventReceivedCommand<Resp.ScheduledEvent>
{
    protected override void Save() => Model.Update(Data);
    protected override void Delete() => Model.Remove(Data);
}
