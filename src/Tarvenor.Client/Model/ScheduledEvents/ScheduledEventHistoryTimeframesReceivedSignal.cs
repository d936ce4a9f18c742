namespace Tarvenor.Model.ScheduledEvents;

/// <summary>The server listed the past runs of an event.</summary>
public sealed class ScheduledEventHistoryTimeframesReceivedSignal : Signal<Resp.ScheduledEventHistoryTimeframes>;
