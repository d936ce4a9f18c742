namespace Tarvenor.Model.Notifications;

/// Some news are too old to be shown.
public sealed class NotificationRemoved : Signal<Notification>;
