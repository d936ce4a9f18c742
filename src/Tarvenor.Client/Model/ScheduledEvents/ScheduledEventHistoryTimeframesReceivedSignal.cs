namespace Tarvenor.Model.ScheduledEvents;

/// The server listed the past runs of an event.
public sealed class ScheduledEventHistoryTimeframesReceivedSignal : Signal<Resp.ScheduledEventHistoryTimeframes>;
