namespace Tarvenor.Model.ScheduledEvents;

/// <summary>The player wants to go where these points are earned.</summary>
public sealed class ScheduledEventCallToActionSignal : Signal<UiScheduledEventStageActionButtonType>;
