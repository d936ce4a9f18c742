namespace Tarvenor.Model.ContinuousEvents;

/// <summary>The player wants to see this event.</summary>
public sealed class UiGoToContinuousEventSignal : Signal<ContinuousEventIdentifier>;
