namespace Tarvenor.Model.Notifications;

/// <summary>A notification was added or removed.</summary>
public sealed class NotificationModelChanged : Signal;
