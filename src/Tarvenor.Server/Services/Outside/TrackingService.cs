using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Outside;

/// <summary>Accepts tracking data from clients, and discards it.</summary>
[GameService("tracking")]
sealed class TrackingService
{
    [Method("track")]
    [Method("ready_to_play")]
    Answer Track() => new Resp.Track { trackingId = "local" };
}
