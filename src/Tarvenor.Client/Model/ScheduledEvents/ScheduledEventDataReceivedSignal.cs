using Tarvenor.Net;

namespace Tarvenor.Model.ScheduledEvents;

/// The server announced a run of an event, or removed one.
public sealed class ScheduledEventDataReceivedSignal : Signal<Resp.ScheduledEvent, ServerActionType>;
