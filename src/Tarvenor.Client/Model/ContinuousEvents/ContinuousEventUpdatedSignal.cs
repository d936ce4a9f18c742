namespace Tarvenor.Model.ContinuousEvents;

/// An event came or changed, and why.
public sealed class ContinuousEventUpdatedSignal : Signal<ContinuousEventIdentifier, UiContinuousEventUpdateSource>;
