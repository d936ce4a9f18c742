namespace Tarvenor.Model.Notifications;

/// <summary>Some news are too old to be shown.</summary>
public sealed class NotificationRemoved : Signal<Notification>;
