/*
 * Connects the parts of the alliance's shop. The service raises a signal for each kind of message,
 * and the command bound to it here stores the content in the one AllianceItemsModel; without its
 * binding, a message would not reach the model.
 */
namespace Tarvenor.Model.AllianceItems;

/// <summary>The shop of the alliance.</summary>
public sealed class AllianceItemsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<AllianceItemsServiceResponseSignal, AllianceItemsModelUpdateCommand>();
        commands.Bind<AllianceItemsServiceListResponseSignal, AllianceItemsModelUpdateListCommand>();
        commands.Bind<AllianceShopHistoryServiceResponseSignal, AllianceShopHistoryModelUpdateCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<AllianceItemsModel>();

    public void MapServices(Binder binder)
    {
        binder.Single<IAllianceShopService, AllianceShopService>();
        binder.Single<AllianceShopOrders>();
    }
}
