namespace Tarvenor.Model.Notifications;

/// <summary>A notification that no receiver has got yet.</summary>
readonly record struct NotificationEntry(string Id, Shr.NotificationPayload Payload);
