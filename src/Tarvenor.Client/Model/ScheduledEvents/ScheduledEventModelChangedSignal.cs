namespace Tarvenor.Model.ScheduledEvents;

/// The scheduled events changed.
public sealed class ScheduledEventModelChangedSignal : Signal;
