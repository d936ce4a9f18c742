namespace Tarvenor.Model.RemoteNotifications;

/// Notices that reach the machine from outside.
public sealed class RemoteNotificationsBindings : IComponentMapping;
