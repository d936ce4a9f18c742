namespace Tarvenor.Model.Notifications;

/// The reminder for this ceremony has to be planned, or withdrawn if it is not running.
public sealed class NotificationCeremonySignal : Signal<Resp.Ceremony>;
