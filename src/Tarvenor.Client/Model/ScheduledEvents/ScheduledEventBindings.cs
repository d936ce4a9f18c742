namespace Tarvenor.Model.ScheduledEvents;

/// <summary>Events with stages and leagues.</summary>
public sealed class ScheduledEventBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<ScheduledEventDataReceivedSignal, ScheduledEventDataReceivedCommand>();
        commands.Bind<ScheduledEventGlobalPlayerDataReceivedSignal, ScheduledEventGlobalPlayerDataReceivedCommand>();
        commands.Bind<ScheduledEventStagePlayerDataReceivedSignal, ScheduledEventStagePlayerDataReceivedCommand>();
        commands.Bind<ScheduledEventLeaderboardReceivedSignal, ScheduledEventLeaderboardReceivedCommand>();
        commands.Bind<ScheduledEventHistoryLeaderboardReceivedSignal, ScheduledEventHistoryLeaderboardReceivedCommand>();
        commands.Bind<ScheduledEventHistoryTimeframesReceivedSignal, ScheduledEventHistoryTimeframesReceivedCommand>();
    }

    public void MapModels(Binder binder)
    {
        binder.Single<ScheduledEventModel>();
        binder.Single<UiScheduledEventViewModel>();
    }

    public void MapServices(Binder binder) => binder.Single<IScheduledEventService, ScheduledEventService>();
}
