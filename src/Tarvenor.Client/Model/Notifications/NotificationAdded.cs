namespace Tarvenor.Model.Notifications;

/// There is news for the player.
public sealed class NotificationAdded : Signal<Notification>;
