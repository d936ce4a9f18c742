using Tarvenor.Frame.Services;

namespace Tarvenor.Model.RemoteNotifications;

/// The offline double: nobody sends notifications to this machine.
public sealed class MockRemoteNotificationsService : FakeService, IRemoteNotificationsService
{
    public override string ServiceName => "push";
    public override IReadOnlyList<Type> AssociatedResponses => [];

    public void RegisterDevice() { }
    public void SetNotificationNetwork(NotificationsNetwork network) { }
}
