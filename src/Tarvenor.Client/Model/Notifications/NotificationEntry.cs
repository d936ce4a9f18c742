namespace Tarvenor.Model.Notifications;

/// A notification that no receiver has got yet.
readonly record struct NotificationEntry(string Id, Shr.NotificationPayload Payload);
