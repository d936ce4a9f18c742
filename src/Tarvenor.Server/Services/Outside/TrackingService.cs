using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Outside;

/// Clients report what players do. Here nobody keeps it.
[GameService("tracking")]
sealed class TrackingService
{
    [Method("track")]
    [Method("ready_to_play")]
    Answer Track() => new Resp.Track { trackingId = "local" };
}
