namespace Tarvenor.Model.ContinuousEvents;

/// <summary>An event has ended.</summary>
public sealed class ContinuousEventRemovedSignal : Signal<ContinuousEventIdentifier>;
