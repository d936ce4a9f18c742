namespace Tarvenor.Model.RemoteNotifications;

/// Notifications that the server sends to the machine while the game is closed.
public sealed class RemoteNotificationsBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IRemoteNotificationsService, RemoteNotificationsService>();
}
