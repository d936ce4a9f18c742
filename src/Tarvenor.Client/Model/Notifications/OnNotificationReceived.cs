/*
 * Carries the id of a notification, as text, together with its payload.
 */
namespace Tarvenor.Model.Notifications;

public delegate void OnNotificationReceived(string id, Shr.NotificationPayload payload);
