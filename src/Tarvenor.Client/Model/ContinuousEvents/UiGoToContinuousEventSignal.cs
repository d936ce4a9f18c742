namespace Tarvenor.Model.ContinuousEvents;

/// The player wants to see this event.
public sealed class UiGoToContinuousEventSignal : Signal<ContinuousEventIdentifier>;
