namespace Tarvenor.Model.ContinuousEvents;

/// <summary>All running events are known.</summary>
public sealed class ContinuousEventsModelInitializedSignal : Signal;
