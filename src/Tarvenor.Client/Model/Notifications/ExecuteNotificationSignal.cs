namespace Tarvenor.Model.Notifications;

/// <summary>The player wants to go where the news come from.</summary>
public sealed class ExecuteNotificationSignal : Signal<Shr.NotificationPayload>;
