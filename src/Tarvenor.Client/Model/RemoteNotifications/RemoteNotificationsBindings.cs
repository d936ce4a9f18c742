namespace Tarvenor.Model.RemoteNotifications;

// STAND-IN(reminders): the registration for remote notifications.
/// Notices that reach the machine from outside.
public sealed class RemoteNotificationsBindings : IComponentMapping;
