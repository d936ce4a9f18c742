namespace Tarvenor.Model.Notifications;

/// <summary>The reminders of the shield have to be planned again.</summary>
public sealed class UpdateObeliskLocalNotificationsSignal : Signal;
