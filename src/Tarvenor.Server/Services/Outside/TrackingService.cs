using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Outside;

/// Accepts tracking data from clients, and discards it.
[GameService("tracking")]
sealed class TrackingService
{
    [Method("track")]
    [Method("ready_to_play")]
    Answer Track() => new Resp.Track { trackingId = "local" };
}
