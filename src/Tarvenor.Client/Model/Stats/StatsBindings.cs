namespace Tarvenor.Model.Stats;

/// What the player has achieved so far.
public sealed class StatsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<StatReceivedSignal, StatReceivedCommand>();
    public void MapModels(Binder binder) => binder.Single<StatsModel>();
    public void MapServices(Binder binder) => binder.Single<IStatsService, StatsService>();
}
