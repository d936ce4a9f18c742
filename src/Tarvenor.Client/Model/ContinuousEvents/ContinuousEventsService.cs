/*
 * Passes each Resp.GameEvent on, with its server action, through the signal that is bound to
 * ContinuousEventsResponseReceivedCommand, and then resolves the promise with the event. Another
 * type of response is dropped before both steps, so it raises no signal here.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.ContinuousEvents;

/// <summary>Takes in the events that the server sends.</summary>
public sealed class ContinuousEventsService : TvService, IContinuousEventsService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.GameEvent)];

    [Inject] public ContinuousEventsReponseReceivedSignal ReceivedSignal { get; set; }

    public override string ServiceName => "continuous_events";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is not Resp.GameEvent running) return;
        ReceivedSignal.Dispatch(running, action);
        ResolvePromise(running);
    }
}
