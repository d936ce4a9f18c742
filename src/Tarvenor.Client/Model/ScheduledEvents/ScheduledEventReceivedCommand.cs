using Tarvenor.Net;

namespace Tarvenor.Model.ScheduledEvents;

/// Base class of the commands that store what the server says about events.
public abstract class ScheduledEventReceivedCommand<T> : Command where T : class
{
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public ScheduledEventModel Model { get; set; }
    [Inject] public T Data { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.SAVE) Update();
        else Remove();
    }

    protected abstract void Update();

    /// Standings and leaderboards are never removed alone.
    protected virtual void Remove()
    {
    }
}
