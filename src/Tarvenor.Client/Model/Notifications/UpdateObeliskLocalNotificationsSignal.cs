namespace Tarvenor.Model.Notifications;

/// The reminders of the shield have to be planned again.
public sealed class UpdateObeliskLocalNotificationsSignal : Signal;
