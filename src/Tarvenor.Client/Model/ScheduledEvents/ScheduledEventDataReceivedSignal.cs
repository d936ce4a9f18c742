using Tarvenor.Net;

namespace Tarvenor.Model.ScheduledEvents;

/// <summary>The server announced a run of an event, or removed one.</summary>
public sealed class ScheduledEventDataReceivedSignal : Signal<Resp.ScheduledEvent, ServerActionType>;
