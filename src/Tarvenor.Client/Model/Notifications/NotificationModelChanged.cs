namespace Tarvenor.Model.Notifications;

/// A notification was added or removed.
public sealed class NotificationModelChanged : Signal;
