namespace Tarvenor.Model.ScheduledEvents;

/// Events with a date.
public sealed class ScheduledEventBindings : IComponentMapping;
