/*
 * Registers the model, the service and the orders of missions, and ties MissionsResponseSignal to
 * the command that stores or removes the mission it carries.
 */
namespace Tarvenor.Model.Missions;

/// <summary>Missions and their rewards.</summary>
public sealed class MissionsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<MissionsResponseSignal, MissionsResponseCommand>();
    public void MapModels(Binder binder) => binder.Single<MissionsModel>();

    public void MapServices(Binder binder)
    {
        binder.Single<IMissionsService, MissionsService>();
        binder.Single<MissionOrders>();
    }
}
