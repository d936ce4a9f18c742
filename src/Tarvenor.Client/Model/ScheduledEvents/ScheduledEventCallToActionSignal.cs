namespace Tarvenor.Model.ScheduledEvents;

/// The player wants to go where these points are earned.
public sealed class ScheduledEventCallToActionSignal : Signal<UiScheduledEventStageActionButtonType>;
