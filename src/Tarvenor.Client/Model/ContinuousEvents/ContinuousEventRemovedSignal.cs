namespace Tarvenor.Model.ContinuousEvents;

/// An event has ended.
public sealed class ContinuousEventRemovedSignal : Signal<ContinuousEventIdentifier>;
