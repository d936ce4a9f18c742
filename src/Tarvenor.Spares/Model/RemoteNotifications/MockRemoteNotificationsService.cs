using Tarvenor.Frame.Services;

namespace Tarvenor.Model.RemoteNotifications;

/// <summary>The offline double: nobody sends notifications to this machine.</summary>
public sealed class MockRemoteNotificationsService : FakeService, IRemoteNotificationsService
{
    public override string ServiceName => "push";
    public override IReadOnlyList<Type> AssociatedResponses => [];

    public void RegisterDevice() { }
    public void SetNotificationNetwork(NotificationsNetwork network) { }
}
