namespace Tarvenor.Services.Trackers;

/// What the game tells about its use.
public sealed class TrackingBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<ITrackingService, TrackingService>();
}
