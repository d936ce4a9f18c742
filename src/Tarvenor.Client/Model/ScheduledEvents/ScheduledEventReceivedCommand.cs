namespace Tarvenor.Model.ScheduledEvents;

/// <summary>Base class of the commands that store what the server says about events. Standings and leaderboards are never deleted alone.</summary>
public abstract class ScheduledEventReceivedCommand<T> : ServerChangeCommand where T : class
{
    [Inject] public ScheduledEventModel Model { get; set; }
    [Inject] public T Data { get; set; }
}
