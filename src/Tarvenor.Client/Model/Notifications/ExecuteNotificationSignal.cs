namespace Tarvenor.Model.Notifications;

/// The player wants to go where the news come from.
public sealed class ExecuteNotificationSignal : Signal<Shr.NotificationPayload>;
