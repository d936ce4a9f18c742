namespace Tarvenor.Model.RemoteNotifications;

/// Tells the server where it can reach this machine while the game is closed.
public interface IRemoteNotificationsService
{
    /// Does nothing without a device token.
    void RegisterDevice();
    /// This one hears how registrations end.
    void SetNotificationNetwork(NotificationsNetwork network);
}
