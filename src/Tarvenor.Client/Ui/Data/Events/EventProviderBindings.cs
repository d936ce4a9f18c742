/*
 * Ties each interface for event data to its class; the provider of continuous events has the
 * clock's provider injected by interface, so it needs that binding too.
 */
using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Events;

/// <summary>Binds the data providers for events.</summary>
public sealed class EventProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.Single<IEventsTimeDataProvider, EventTimeDataProvider>();
        binder.Single<IContinuousEventsDataProvider, ContinuousEventsDataProvider>();
        binder.Single<IScheduledEventDataProvider, ScheduledEventDataProvider>();
        binder.Single<ILeaderboardsDataProvider, LeaderboardsDataProvider>();
    }
}
