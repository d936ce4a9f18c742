/*
 * Connects TroopService to TroopDataModel: TroopServiceChangedSignal runs the command that stores
 * or removes a troop record. TroopOrders is registered beside them and sends the player's orders
 * through the service.
 */
namespace Tarvenor.Model.Troops;

/// <summary>Troops and fortifications of the player.</summary>
public sealed class TroopDataBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<TroopServiceChangedSignal, TroopDataModelUpdateCommand>();

    public void MapModels(Binder binder)
    {
        binder.Single<TroopDataModel>();
        binder.Single<TroopOrders>();
    }

    public void MapServices(Binder binder) => binder.Single<ITroopService, TroopService>();
}
