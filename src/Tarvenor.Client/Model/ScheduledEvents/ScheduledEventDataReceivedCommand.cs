namespace Tarvenor.Model.ScheduledEvents;

/// Stores or removes a run.
public sealed class ScheduledEventDataReceivedCommand : ScheduledEventReceivedCommand<Resp.ScheduledEvent>
{
    protected override void Update() => Model.Update(Data);
    protected override void Remove() => Model.Remove(Data);
}
