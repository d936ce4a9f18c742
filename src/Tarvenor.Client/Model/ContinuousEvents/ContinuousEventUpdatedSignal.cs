namespace Tarvenor.Model.ContinuousEvents;

/// <summary>An event came or changed, and why.</summary>
public sealed class ContinuousEventUpdatedSignal : Signal<ContinuousEventIdentifier, UiContinuousEventUpdateSource>;
