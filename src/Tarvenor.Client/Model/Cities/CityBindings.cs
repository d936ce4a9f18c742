/*
 * Wires up the path that city and visitor data take. The services dispatch a response signal, the
 * command bound to it here runs, and the command writes into one of the single models. A response
 * signal without its binding here would leave the model unchanged by that answer.
 */
namespace Tarvenor.Model.Cities;

/// <summary>The player's city as a place on the map, its shield, and the visitor's ship.</summary>
public sealed class CityBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<ResponsePlayerCityChangedSignal, PlayerCityChangedCommand>();
        commands.Bind<ResponsePlayerCityUpdatedSignal, PlayerCityUpdatedCommand>();
        commands.Bind<ResponseVisitorChangedSignal, VisitorChangedCommand>();
        commands.Bind<ResponseVisitorRewardReceivedSignal, VisitorRewardReceivedCommand>();
    }

    public void MapModels(Binder binder)
    {
        binder.Single<PlayerCityModel>();
        binder.Single<ShieldOrders>();
        binder.Single<VisitorModel>();
        binder.Single<MinimalCityInfoModel>();
    }

    public void MapServices(Binder binder)
    {
        binder.Single<ICityService, CityService>();
        binder.Single<IVisitorService, VisitorService>();
        binder.Single<VisitorOrders>();
    }
}
