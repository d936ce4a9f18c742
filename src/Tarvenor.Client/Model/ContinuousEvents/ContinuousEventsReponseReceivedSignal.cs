using Tarvenor.Net;

namespace Tarvenor.Model.ContinuousEvents;

/// The server sent an event.
public sealed class ContinuousEventsReponseReceivedSignal : Signal<Resp.GameEvent, ServerActionType>;
