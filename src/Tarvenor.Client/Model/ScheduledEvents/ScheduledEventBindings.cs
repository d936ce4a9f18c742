namespace Tarvenor.Model.ScheduledEvents;

/// Events with stages and leagues.
public sealed class ScheduledEventBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<ScheduledEventModel>();
    public void MapServices(Binder binder) => binder.Single<IScheduledEventService, ScheduledEventService>();
}
