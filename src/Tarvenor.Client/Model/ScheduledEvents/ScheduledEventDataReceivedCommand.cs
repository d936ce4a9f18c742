namespace Tarvenor.Model.ScheduledEvents;

/// <summary>Stores or removes a run.</summary>
public sealed class ScheduledEventDataReceivedCommand : ScheduledEventReceivedCommand<Resp.ScheduledEvent>
{
    protected override void Save() => Model.Update(Data);
    protected override void Delete() => Model.Remove(Data);
}
