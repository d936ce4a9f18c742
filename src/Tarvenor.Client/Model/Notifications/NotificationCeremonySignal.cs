namespace Tarvenor.Model.Notifications;

/// <summary>The reminder for this ceremony has to be planned, or withdrawn if it is not running.</summary>
public sealed class NotificationCeremonySignal : Signal<Resp.Ceremony>;
