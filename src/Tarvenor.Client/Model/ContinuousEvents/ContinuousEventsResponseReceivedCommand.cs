using Tarvenor.Net;

namespace Tarvenor.Model.ContinuousEvents;

/// Takes in an event, or lets it go.
public sealed class ContinuousEventsResponseReceivedCommand : Command
{
    [Inject] public Resp.GameEvent Event { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public ContinuousEventsModel ContinuousEventsModel { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.DELETE) ContinuousEventsModel.Remove(Event);
        else ContinuousEventsModel.Update(Event);
    }
}
