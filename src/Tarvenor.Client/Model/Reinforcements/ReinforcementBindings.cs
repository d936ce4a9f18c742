/*
 * Wires up a round trip: the request signal starts a command that calls the service, and the
 * received signal starts another that stores the answer in ReinforcementsModel.
 */
namespace Tarvenor.Model.Reinforcements;

/// <summary>Troops that players station in the cities of allies.</summary>
public sealed class ReinforcementBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<ReinforcementInfoReceivedSignal, ReinforcementsInfoReceivedCommand>();
        commands.Bind<RequestReinforcementInfoSignal, RequestReinforcementInfoCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<ReinforcementsModel>();
    public void MapServices(Binder binder) => binder.Single<IReinforcementsService, ReinforcementsService>();
}
