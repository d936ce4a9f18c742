using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Events;

/// Binds the data providers for events.
public sealed class EventProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.Single<IEventsTimeDataProvider, EventTimeDataProvider>();
        // STAND-IN(events): providers bound with `None` give empty answers.
        binder.None<IContinuousEventsDataProvider>();
        binder.None<ILeaderboardsDataProvider>();
        binder.None<IScheduledEventDataProvider>();
    }
}
