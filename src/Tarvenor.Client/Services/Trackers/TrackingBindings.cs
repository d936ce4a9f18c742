namespace Tarvenor.Services.Trackers;

/// Binds the tracking service.
public sealed class TrackingBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<ITrackingService, TrackingService>();
}
