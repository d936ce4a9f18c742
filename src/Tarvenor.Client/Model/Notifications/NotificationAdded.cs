namespace Tarvenor.Model.Notifications;

/// <summary>There is news for the player.</summary>
public sealed class NotificationAdded : Signal<Notification>;
