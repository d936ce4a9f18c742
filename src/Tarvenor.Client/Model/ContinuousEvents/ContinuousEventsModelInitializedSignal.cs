namespace Tarvenor.Model.ContinuousEvents;

/// All running events are known.
public sealed class ContinuousEventsModelInitializedSignal : Signal;
