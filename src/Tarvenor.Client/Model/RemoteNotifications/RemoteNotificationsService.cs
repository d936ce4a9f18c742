using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Services;
using Tarvenor.Model.Notifications;
using Tarvenor.Net;

namespace Tarvenor.Model.RemoteNotifications;

/// <summary>Registers the device token at the server. A registration that fails is not repeated, and the player is not bothered with it.</summary>
public sealed class RemoteNotificationsService : TvService, IRemoteNotificationsService
{
    const string METHOD_REGISTERDEVICE = "register_device";

    NotificationsNetwork? m_network;

    [Inject] public NotificationsManager NotificationsManager { get; set; }

    public override string ServiceName => "push";
    public override IReadOnlyList<Type> AssociatedResponses => [];

    public void SetNotificationNetwork(NotificationsNetwork network) => m_network = network;

    public void RegisterDevice()
    {
        var request = new Req.RegisterGatewayDevice
        {
            deviceId = DeviceId.GetDeviceId(),
            token = NotificationsManager.DeviceToken,
            userAgent = DeviceInfo.GetUserAgent(),
            deviceModel = DeviceInfo.GetDeviceModel(),
            type = Shr.DeviceType.DeviceType_ANDROID,
            locale = DeviceInfo.GetLocale().ToString(),
        };
        if (request.deviceId.Length > 0 && request.token.Length > 0) SendInternal(ServiceName, METHOD_REGISTERDEVICE, request);
    }

    public override bool HandleFailure(string url, string error, int errorCode, byte[]? message, Dictionary<string, string>? arguments)
    {
        if (!url.Contains(METHOD_REGISTERDEVICE)) return false;
        m_network?.Fail(error, errorCode);
        return true;
    }

    protected override void HandleResponse(object? response, ServerActionType actionType, Headers? headers, string url)
    {
        if (url.Contains(METHOD_REGISTERDEVICE)) m_network?.Succeed();
    }
}
