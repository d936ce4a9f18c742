namespace Tarvenor.Model.RemoteNotifications;

/// <summary>Tells the server where it can reach this machine while the game is closed.</summary>
public interface IRemoteNotificationsService
{
    /// <summary>Does nothing without a device token.</summary>
    void RegisterDevice();
    /// <summary>This one hears how registrations end.</summary>
    void SetNotificationNetwork(NotificationsNetwork network);
}
