using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Outside;

/// <summary>Accepts the registration of devices for notifications. This server cannot send any, so it stores nothing.</summary>
[GameService("push")]
sealed class PushService
{
    [Method("register_device")]
    Answer RegisterDevice(Req.RegisterGatewayDevice request) =>
        request.deviceId.Length > 0 && request.token.Length > 0 ? Answer.Ack : throw Refusal.BadText();
}
