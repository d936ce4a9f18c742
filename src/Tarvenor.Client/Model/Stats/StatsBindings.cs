/*
 * Wires up the statistics: StatsService raises StatReceivedSignal, which runs StatReceivedCommand,
 * and that writes to the single StatsModel.
 */
namespace Tarvenor.Model.Stats;

/// <summary>What the player has achieved so far.</summary>
public sealed class StatsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<StatReceivedSignal, StatReceivedCommand>();
    public void MapModels(Binder binder) => binder.Single<StatsModel>();
    public void MapServices(Binder binder) => binder.Single<IStatsService, StatsService>();
}
