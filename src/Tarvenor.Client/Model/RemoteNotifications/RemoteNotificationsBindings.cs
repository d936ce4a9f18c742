namespace Tarvenor.Model.RemoteNotifications;

/// <summary>Notifications that the server sends to the machine while the game is closed.</summary>
public sealed class RemoteNotificationsBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IRemoteNotificationsService, RemoteNotificationsService>();
}
