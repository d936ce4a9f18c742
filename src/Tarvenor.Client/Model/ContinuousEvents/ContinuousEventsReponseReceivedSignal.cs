using Tarvenor.Net;

namespace Tarvenor.Model.ContinuousEvents;

/// <summary>The server sent an event.</summary>
public sealed class ContinuousEventsReponseReceivedSignal : Signal<Resp.GameEvent, ServerActionType>;
