namespace Tarvenor.Model.ScheduledEvents;

/// <summary>The scheduled events changed.</summary>
public sealed class ScheduledEventModelChangedSignal : Signal;
