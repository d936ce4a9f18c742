/*
 * Maps ITrackingService to TrackingService, so that callers depend only on the interface.
 */
namespace Tarvenor.Services.Trackers;

/// <summary>Binds the tracking service.</summary>
public sealed class TrackingBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<ITrackingService, TrackingService>();
}
