namespace Tarvenor.Model.Notifications;

/// Notices that the game shows by itself.
public sealed class NotificationBindings : IComponentMapping;
